import { useState } from 'react';

type Handlers = Record<string, (...given: never[]) => unknown>;

/** Keeps the operations of the first render for good, so that memoised children are not redrawn. */
export const useHandlers = <Table extends Handlers>(table: Table): Table => useState(table)[0];
