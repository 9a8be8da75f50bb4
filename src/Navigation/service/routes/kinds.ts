/** What tells a screen from others of its name: the record that it shows, and with what of it it begins. */
type Subject = string | number | boolean | null | undefined | readonly Subject[];

/** `params` is there for the types alone. */
export type Route<Params = unknown, Kind extends string = string> = {
  kind: Kind;
  describe: (params: never) => Subject;
  params?: Params;
};
type NoParams = undefined;
/** Whoever takes parameters says what the screen is about. */
type Describe<Params> = Params extends NoParams ? [] : [describe: (params: Params) => Subject];

const noSubject = () => '';

/** A tab, the settings, the sign-in: there is one of each, and `navigate` returns to it. */
export const section = <Params = NoParams>(describe: (params: Params) => Subject = noSubject) =>
  ({ kind: 'section', describe }) as Route<Params, 'section'>;

/** A record, or a list of some. `push` opens another one, unless that very one is in front. */
export const page = <Params = NoParams>(...[describe = noSubject]: Describe<Params>) =>
  ({ kind: 'page', describe }) as Route<Params, 'page'>;

/** A form, a choice, a search: `push` always opens another one, and the open one keeps what it holds. */
export const task = <Params = NoParams>() => ({ kind: 'task', describe: noSubject }) as Route<Params, 'task'>;
