import type { World } from '../world.ts';

/**
 * Hands out drawn samples for records. "beach pagoda noodle-soup" gives two photographs, each the next of
 * its kind, so that neighbours in a list look different, and one by its full name.
 */
export function openAlbum({ samples }: World) {
  const rounds = new Map<string, number[]>();
  const findAll = (kind: string) => {
    const ids = samples.flatMap(({ name }, index) => (name.startsWith(`${kind}-`) ? [index + 1] : []));
    if (!ids.length) throw new Error(`There is no sample "${kind}".`);
    return ids;
  };
  /** Takes the first that the record does not have yet, and puts it last. */
  const nextOf = (kind: string, taken: number[]) => {
    const round = rounds.get(kind) ?? findAll(kind);
    const id = round.find((each) => !taken.includes(each)) ?? round[0]!;
    rounds.set(kind, [...round.filter((each) => each !== id), id]);
    return id;
  };
  return (names: string) => {
    const given = names
      .split(' ')
      .filter(Boolean)
      .map((name) => ({ name, id: samples.findIndex((sample) => sample.name === name) + 1 }));
    const named = given.map(({ id }) => id);
    return given.reduce<number[]>(
      (taken, { name, id }) => [...taken, id || nextOf(name, [...named, ...taken])],
      [],
    );
  };
}
