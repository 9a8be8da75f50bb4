import { configureStore } from '@reduxjs/toolkit';
import type { DocumentNode, FieldNode, OperationDefinitionNode } from 'graphql';
import createSagaMiddleware from 'redux-saga';

import { reducers } from './reducers';
import { root } from './routines';

/* oxlint-disable-next-line typescript/no-explicit-any -- each test knows its operations */
type Answers = Record<string, (variables: any) => unknown>;
type Request = { query?: DocumentNode; mutation?: DocumentNode; variables?: unknown };

/** A server that answers each operation with the function named like its root field. What throws is refused. */
const serve = (answers: Answers) => {
  const send = async ({ query, mutation, variables }: Request) => {
    const operation = (query ?? mutation)!.definitions.find(
      ({ kind }) => kind === 'OperationDefinition',
    ) as OperationDefinitionNode;
    const field = (operation.selectionSet.selections[0] as FieldNode).name.value;
    // As the transport does: what the document does not declare stays here.
    const declared = operation.variableDefinitions?.map(({ variable }) => variable.name.value) ?? [];
    const sent = Object.entries(variables ?? {}).filter(([name]) => declared.includes(name));
    return { data: { [field]: await answers[field]!(Object.fromEntries(sent)) } };
  };
  return { query: send, mutate: send };
};

/** For tests: the whole state with its routines, in front of a server of their own. */
export const startStore = (answers: Answers, client: object = serve(answers)) => {
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) =>
      standard({ thunk: false, serializableCheck: false, immutableCheck: false }).concat(sagas),
  });
  sagas.run(root, client as never);
  return store;
};

/** Lets all answers that are there arrive. */
export const settle = () => new Promise(setImmediate);

/** An answer that comes when the test says so. */
export const later = <Answer>() => {
  let resolve!: (answer: Answer) => void;
  let reject!: (error: Error) => void;
  const promise = new Promise<Answer>((answer, refuse) => {
    resolve = answer;
    reject = refuse;
  });
  return { promise, resolve, reject };
};
