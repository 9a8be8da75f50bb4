import { pagedList, showAgain } from './pagedList';

/** The members of a slice that make up one list of people. */
type Names<State, Person> = Record<
  'list' | 'cached',
  { [Name in keyof State]: State[Name] extends Person[] ? Name : never }[keyof State]
> &
  Record<'loading' | 'refreshing' | 'total' | 'totalOfAll', keyof State>;

export type PeopleSearch = { q?: string; offset?: number; isRefresh?: boolean };

/** The whole list from its start, as an empty search field asks for it. */
const isFirstOfAll = ({ q, offset, isRefresh }: PeopleSearch) =>
  q !== undefined && !q.trim() && (!offset || !!isRefresh);

/**
 * How a list of people to pick from follows its three actions. The start of the whole list is remembered, and
 * shown at once when it is asked for again.
 */
export const peopleList = <State extends object, Person extends { id: number }>(
  names: Names<State, Person>,
) => {
  const people = pagedList<State, Person>(names);
  return {
    request(state: State, search: PeopleSearch) {
      people.request(state, search);
      const known = state[names.cached] as Person[];
      if (known.length > 0 && isFirstOfAll(search)) state[names.list] = showAgain(known) as never;
    },
    success(state: State, page: PeopleSearch & { data: Person[]; count: number }) {
      people.success(state, { isFirst: !page.offset, data: page.data, total: page.count });
      if (!page.q?.trim()) state[names.totalOfAll] = page.count as never;
      if (isFirstOfAll(page)) state[names.cached] = state[names.list];
    },
    failure: (state: State) => people.failure(state),
  };
};
