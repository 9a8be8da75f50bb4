// The classes from which Expo's modules are made.
type Listener = (...given: any[]) => void;

export class EventEmitter {
  declare private all?: Record<string, Set<Listener>>;

  private listenersOf(name: string) {
    // Out of sight: the app copies objects of this kind.
    if (!this.all) Object.defineProperty(this, 'all', { value: {} });
    return (this.all![name] ??= new Set());
  }
  addListener(name: string, run: Listener) {
    this.listenersOf(name).add(run);
    return { remove: () => this.removeListener(name, run) };
  }
  removeListener(name: string, run: Listener) {
    this.listenersOf(name).delete(run);
  }
  removeAllListeners(name: string) {
    this.listenersOf(name).clear();
  }
  listenerCount(name: string) {
    return this.listenersOf(name).size;
  }
  emit(name: string, ...given: unknown[]) {
    [...this.listenersOf(name)].forEach((run) => run.apply(this, given));
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}
