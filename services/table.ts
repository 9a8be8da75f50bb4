import { Refusal } from './refusal.ts';

/** Records of one kind by their id. A record without an id gets the next one. */
export class Table<Row extends { id: number }> {
  #rows = new Map<number, Row>();
  #lastId = 0;

  add(row: Omit<Row, 'id'> & { id?: number }): Row {
    const id = row.id ?? this.#lastId + 1;
    this.#lastId = Math.max(this.#lastId, id);
    const added = { ...row, id } as Row;
    this.#rows.set(id, added);
    return added;
  }

  get(id: number | null | undefined): Row | undefined {
    return id == null ? undefined : this.#rows.get(id);
  }

  need(id: number): Row {
    const row = this.#rows.get(id);
    if (!row) throw new Refusal('OBJECT_NOT_FOUND');
    return row;
  }

  delete(id: number) {
    return this.#rows.delete(id);
  }

  all() {
    return [...this.#rows.values()];
  }

  where(matches: (row: Row) => boolean) {
    return this.all().filter(matches);
  }

  find(matches: (row: Row) => boolean) {
    return this.all().find(matches);
  }
}
