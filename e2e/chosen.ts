import { startServices } from '../services/server.ts';
import { listScreens, type Screen } from './screens.ts';

export type Named = Screen & { name: string; area: string };

/** The screens of `screens.ts` whose area or name is among the words; all of them without words. */
export const chooseScreens = async (words: string[]) => {
  const { world, close } = await startServices();
  const screens = Object.entries(listScreens(world)).flatMap(([area, own]) =>
    own.map((screen): Named => ({
      ...screen,
      area,
      name: [screen.route, screen.variant].filter(Boolean).join('-'),
    })),
  );
  await close();
  const isNamed = ({ name, area }: Named) =>
    words.some((word) => area === word || name.toLowerCase().includes(word.toLowerCase()));
  return words.length ? screens.filter(isNamed) : screens;
};

const FIRST = ['ON_BOARDING', 'HOME', 'COMMUNITY', 'CONTRIBUTE', 'CONVERSATION', 'PROFILE'];
/** Whether a screen is there by itself, without being opened. */
export const isFirst = (route: string) => FIRST.includes(route);

/** The screens are listed in front of other services than those that show them. */
export const showMediaOf = (address: string, params: object = {}): object =>
  JSON.parse(JSON.stringify(params).replaceAll(/http:[^"]+(?=\/media-store)/g, address));
