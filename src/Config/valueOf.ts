/** Any value of a constant table: gives an enum table its type. */
export type ValueOf<Table> = Table[keyof Table];
