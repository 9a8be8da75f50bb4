import { isEqual } from '@/Utils/isEqual';

export type Fields = Record<string, unknown>;
export type Messages = Record<string, string>;

type Changed<Values> = { changes: Partial<Values>; from: Partial<Values> };
/** Leaves out changes that no longer fit what the form begins with. */
export type Fit<Values> = (found: Changed<Values>, start: Values) => Partial<Values>;
/** What the user had changed in an earlier form of this kind, and what that had been before. */
export type Found<Values> = Changed<Values> & { fit?: Fit<Values> };

export type Form<Values> = {
  /** What the form begins with. */
  start: Values;
  values: Values;
  /** What was found, as far as the user has not changed it since. */
  found?: Found<Values>;
  /** Nothing was changed since it was found. */
  isAsFound: boolean;
  /** Some of what was found no longer fits. */
  hasUnfit: boolean;
  touched: Record<string, boolean>;
  /** How often it could not be sent because of its values. */
  refusals: number;
  /** How often the user has gone back to what it begins with. */
  resets: number;
  /** What the service has against the values that it was sent. */
  refusal?: { sent: Values; messages: Messages };
};

const pick = <Values extends Fields>(values: Partial<Values>, isMeant: (name: string) => boolean) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => isMeant(name))) as Partial<Values>;

/** Lists and tables of switches are changed as a whole. */
const isWhole = (value: unknown) =>
  Array.isArray(value) ||
  (typeof value === 'object' && !!value && Object.values(value).every((part) => typeof part === 'boolean'));
/** What was stored has lost its empty members. */
const isSameStored = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A text comes back in any case, for it is seen. A list comes back only over the one that it was made from: what was
 * added there on another phone since would go without a word. The service may have the change already.
 */
const keepFitting = <Values extends Fields>({ changes, from }: Changed<Values>, start: Values) =>
  pick<Values>(
    changes,
    (name) => !isWhole(from[name]) || [from, changes].some((held) => isSameStored(held[name], start[name])),
  );

/** A record may come later than what was found, so that is laid over each new start. */
const layFound = <Values extends Fields>(start: Values, found?: Found<Values>) => {
  if (!found) return { values: start, hasUnfit: false };
  const { fit = keepFitting } = found;
  const fitting = pick(fit(found, start), (name) => name in start);
  const hasUnfit = Object.keys(fitting).length < Object.keys(found.changes).length;
  return { values: { ...start, ...fitting }, hasUnfit };
};

export const begin = <Values extends Fields>(start: Values, found?: Found<Values>): Form<Values> => ({
  start,
  ...layFound(start, found),
  found,
  isAsFound: !!found,
  touched: {},
  refusals: 0,
  resets: 0,
});

export const getChanges = <Values extends Fields>({
  start,
  values,
}: Pick<Form<Values>, 'start' | 'values'>) =>
  pick<Values>(values, (name) => !isEqual(values[name], start[name]));

export const follow = <Values extends Fields>({ found, ...form }: Form<Values>, newStart: Values) => {
  const changes = pick<Values>(getChanges(form), (name) => !found || !(name in found.changes));
  const { values, hasUnfit } = layFound(newStart, found);
  return { start: newStart, values: { ...values, ...changes }, hasUnfit };
};

/** What the user changes is no longer what was found. */
export const write = <Values extends Fields>({ found, values: former }: Form<Values>, values: Values) => {
  const isLeft = (name: string) => isEqual(values[name], former[name]);
  const left = found && { ...found, changes: pick(found.changes, isLeft), from: pick(found.from, isLeft) };
  return { values, found: left, isAsFound: false };
};

/** What would have to be found again. */
export const getUnsaved = <Values extends Fields>({ found, ...form }: Form<Values>): Changed<Values> => {
  const changes = getChanges(form);
  const from = pick<Values>(form.start, (name) => name in changes);
  return { changes: { ...changes, ...found?.changes }, from: { ...from, ...found?.from } };
};
