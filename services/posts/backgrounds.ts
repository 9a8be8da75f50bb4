/*
 * Keeps a fixed set of named colour schemes for posts and serves each as a drawn SVG. A post
 * stores just the name: readBackground takes it from the end of a sent address, showBackground
 * builds the address and colours from it again, and the route draws the picture when that address
 * is fetched. The path in pathOf and the one in backgroundRoutes must therefore stay in step.
 */
import type { Express } from 'express';
import type { BackgroundPostInput, Resolvers } from '../generated.ts';
import { Refusal } from '../refusal.ts';
import type { World } from '../world.ts';
import type { PostRow } from './data.ts';

type Background = { colors: [string, string]; text: string; mention: string };

const light = (...colors: [string, string]): Background => ({ colors, text: '#2B2B3A', mention: '#0B5FB0' });
const dark = (...colors: [string, string]): Background => ({ colors, text: '#FFFFFF', mention: '#FFE9A8' });

/** What stands behind a text without pictures, by name. */
const BACKGROUNDS: Record<string, Background> = {
  ocean: dark('#0B4F8A', '#1287A5'),
  sunset: dark('#8E2A5B', '#D4553A'),
  forest: dark('#14532D', '#2F855A'),
  lantern: dark('#A32619', '#C2571A'),
  night: dark('#14143C', '#4B3B8F'),
  lotus: light('#FFD9E6', '#FFF1D6'),
  sand: light('#FCE8C3', '#F7CFA0'),
  cloud: light('#D9EEFF', '#F3F7FF'),
};

const pathOf = (name: string) => `/backgrounds/${name}.svg`;

export function showBackground(world: World, name?: string, chosen?: string) {
  const background = BACKGROUNDS[name ?? ''];
  if (!name || !background) return null;
  const { text, mention } = background;
  const url = new URL(pathOf(name), world.address).href;
  return { url, color: chosen ?? text, colorMentionUser: mention, colorMentionLocation: mention };
}

/** What stands behind the text of a post, and its colour. Only our own backgrounds may be asked for. */
export function readBackground(
  input: BackgroundPostInput | null | undefined,
): Pick<PostRow, 'background' | 'textColor'> {
  if (!input?.url) return { background: undefined, textColor: undefined };
  const name = Object.keys(BACKGROUNDS).find((each) => input.url?.endsWith(pathOf(each)));
  // The colour may be missing, empty or # with six hex digits, so '#fff' is refused. An empty one
  // is stored as undefined, because showBackground falls back to the scheme's text colour only on
  // null or undefined.
  if (!name || !/^(#[\da-f]{6})?$/i.test(input.color ?? '')) throw new Refusal('BAD_REQUEST');
  return { background: name, textColor: input.color || undefined };
}

/** Two colours, a pale sun and three waves. */
function draw([from, to]: Background['colors']) {
  // Each wave starts at its height, rises by 45 and then dips by 45: the one at 760 peaks at 715
  // and sinks to 805. All are filled down to the lower edge, so the white layers add up towards
  // the bottom.
  const waves = [760, 850, 940].map(
    (y) => `<path d="M0 ${y}q270 -90 540 0t540 0V1080H0z" fill="#fff" opacity=".07"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1080" viewBox="0 0 1080 1080">
    <linearGradient id="sky" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <path fill="url(#sky)" d="M0 0h1080v1080H0z"/><circle cx="860" cy="210" r="120" fill="#fff" opacity=".1"/>
    ${waves.join('')}</svg>`;
}

export const backgroundResolvers: Resolvers = {
  Query: {
    getBackgroundPostDefault: (_root, _args, { world }) => ({
      data: Object.keys(BACKGROUNDS).map((name) => {
        // The names come from the table itself, so showBackground can't give null here.
        const { url, ...colors } = showBackground(world, name)!;
        return { ...colors, backgroundPost: JSON.stringify({ url }) };
      }),
    }),
  },
};

export function backgroundRoutes(app: Express) {
  app.get('/backgrounds/:file', ({ params }, response, next) => {
    const background = BACKGROUNDS[params.file.replace(/\.svg$/, '')];
    if (background) response.type('svg').send(draw(background.colors));
    else next();
  });
}
