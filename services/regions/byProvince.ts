import type { World } from '../world.ts';

/**
 * Reads sample data that stand by province: its name, then a line for each record, with its members between
 * bars. Empty lines part the provinces.
 */
export const readByProvince = (world: World, text: string) =>
  text.split('\n\n').flatMap((group) => {
    const [province = '', ...lines] = group.trim().split(/\n\s*/);
    const region = world.regions.find(({ name }) => name === province)!;
    return lines.map((line) => ({ region, members: line.split(' | ') }));
  });
