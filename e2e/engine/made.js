// The engine runs this alone, to tell what it was made for.
engine.installWorklets();
const bytecode = HermesInternal.getRuntimeProperties()['Bytecode Version'];
engine.tell('MADE', `${bytecode} ${_WORKLETS_VERSION_CPP}`);
globalThis.turn = () => false;
