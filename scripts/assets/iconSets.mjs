// The icons that pictures and the icon font are made of: published sets and our own drawings.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

const packages = {
  solar: '@iconify-json/solar',
  ph: '@iconify-json/ph',
  'fluent-emoji': '@iconify-json/fluent-emoji',
  flag: '@iconify-json/flag',
  'flat-color-icons': '@iconify-json/flat-color-icons',
};
const loaded = {};

function ownDrawing(name) {
  const svg = readFileSync(new URL(`own/${name}.svg`, import.meta.url), 'utf8');
  const [, box, body] = /viewBox="([^"]+)">(.*)<\/svg>/s.exec(svg);
  return { body, box: box.split(' ').map(Number) };
}

/** @param {string} reference "set:name"; the set "own" is the folder beside this file */
export function findIcon(reference) {
  const [set, name] = reference.split(':');
  if (set === 'own') return ownDrawing(name);
  const all = (loaded[set] ??= require(`${packages[set]}/icons.json`));
  const icon = all.icons[all.aliases?.[name]?.parent ?? name];
  if (!icon) throw new Error(`There is no icon "${reference}".`);
  const { left = 0, top = 0, width = all.width ?? 16, height = all.height ?? 16 } = icon;
  return { body: icon.body, box: [left, top, width, height] };
}
