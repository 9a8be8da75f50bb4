/**
 * A table that is asked with texts from outside (the services, a user's comment). It holds its own keys only: in
 * a plain object "constructor" would be found too.
 */
export const lookup = <const Row>(table: Record<string, Row>): Partial<Record<string, Row>> =>
  Object.assign(Object.create(null), table);

export const byId = <Row extends { id: string }>(rows: readonly Row[]) =>
  lookup(Object.fromEntries(rows.map((row) => [row.id, row])));
