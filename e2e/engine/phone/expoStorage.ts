import { SETTINGS } from './engine.ts';

const stored = new Map(SETTINGS.stored);
export const listStored = () => [...stored];

/** Understands the statements of src/Device/storage and no others. */
class NativeStatement {
  source = '';

  async runAsync(_database: unknown, given: object) {
    const [name, value] = Object.values(given) as [string, string];
    if (/^INSERT/.test(this.source)) stored.set(name, value);
    if (/^DELETE/.test(this.source)) stored.delete(name);
    const isFound = /^SELECT/.test(this.source) && stored.has(name);
    return { lastInsertRowId: 0, changes: 0, firstRowValues: isFound ? [stored.get(name)] : [] };
  }
  async getColumnNamesAsync() {
    return ['value'];
  }
  async getAllAsync() {
    return [];
  }
  async stepAsync() {
    return null;
  }
  async resetAsync() {}
  async finalizeAsync() {}
}

class NativeDatabase {
  async initAsync() {}
  async execAsync() {}
  async closeAsync() {}
  async prepareAsync(statement: NativeStatement, source: string) {
    statement.source = source;
  }
}

export const ExpoSQLite = {
  NativeDatabase,
  NativeStatement,
  NativeSession: class {},
  defaultDatabaseDirectory: 'file:///data',
  bundledExtensions: {},
};
