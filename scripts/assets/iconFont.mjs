// icons.json -> the icon font and its glyph table, in the "selection" format of the IcoMoon font tool.
import { readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

import { findIcon } from './iconSets.mjs';
import { GLYPH_CODES, GLYPH_TABLE, ICON_FONT } from './places.mjs';
import { turnHoles } from './winding.mjs';

const FAMILY = 'kivicon';
const EM = 1024;
const ASCENT = 960;

/** An icon's shapes as paths on the grid of the font, y pointing down. */
export function outline(reference) {
  const { body, box } = findIcon(reference);
  if (/<(?!\/?(g|path)\b)|transform=|stroke=|opacity=/.test(body))
    throw new Error(`"${reference}" cannot be a glyph: a font holds filled paths only.`);
  return [...body.matchAll(/ d="([^"]+)"/g)].map(([, path]) =>
    svgpath(turnHoles(path))
      .scale(EM / box[2])
      .round(0)
      .toString(),
  );
}

/** Names with a fixed place in the font keep it; the others take the free codes in the table's order. */
function listGlyphs({ firstCode, fixed, glyphs }) {
  const taken = new Set(Object.values(fixed).map(({ code }) => code));
  let next = firstCode;
  return Object.entries(glyphs).map(([name, reference], index) => {
    while (taken.has(next)) next++;
    const place = fixed[name] ?? { order: 1100 + index, id: 400 + index, code: next++ };
    return { name, ...place, paths: outline(reference) };
  });
}

function toEntry({ name, order, id, code, paths }, iconIdx) {
  const attrs = paths.map(() => ({}));
  return {
    icon: {
      paths,
      attrs,
      isMulticolor: false,
      isMulticolor2: false,
      grid: 0,
      tags: [name],
      colorPermutations: { '12552552551383838151515115152531': attrs },
    },
    attrs,
    properties: { order, id, name, prevSize: 32, code },
    setIdx: 0,
    setId: 0,
    iconIdx,
  };
}

const preferences = {
  showGlyphs: true,
  showQuickUse: true,
  showQuickUse2: true,
  showSVGs: true,
  fontPref: {
    prefix: 'icon-',
    metadata: { fontFamily: FAMILY, majorVersion: 1, minorVersion: 0 },
    metrics: { emSize: EM, baseline: 6.25, whitespace: 50 },
    embed: false,
    ie7: false,
    noie8: false,
  },
  imagePref: {
    prefix: 'icon-',
    png: true,
    useClassSelector: true,
    color: 0,
    bgColor: 16777215,
    classSelector: '.icon',
    name: 'icomoon',
  },
  historySize: 50,
  showCodes: true,
  gridSize: 16,
};

function toSvgFont(glyphs) {
  const shape = (path) => svgpath(path).scale(1, -1).translate(0, ASCENT).round(1).toString();
  const drawn = glyphs.map(
    ({ name, code, paths }) =>
      `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${EM}" d="${paths.map(shape).join('')}"/>`,
  );
  return `<?xml version="1.0"?><svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="${FAMILY}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
<missing-glyph horiz-adv-x="${EM}"/>${drawn.join('\n')}</font></defs></svg>`;
}

/** The same format without the outlines, which the app would load for nothing. */
const withoutOutlines = ({ icons, preferences: { fontPref } }) => ({
  icons: icons.map(({ properties: { name, code } }) => ({ properties: { name, code } })),
  preferences: { fontPref: { metadata: { fontFamily: fontPref.metadata.fontFamily } } },
});

export function drawIconFont() {
  const table = JSON.parse(readFileSync(new URL('icons.json', import.meta.url), 'utf8'));
  const glyphs = listGlyphs(table);
  const selection = {
    IcoMoonType: 'selection',
    icons: glyphs.map(toEntry),
    height: EM,
    metadata: { name: FAMILY },
    preferences,
  };
  writeFileSync(GLYPH_TABLE, JSON.stringify(selection));
  writeFileSync(GLYPH_CODES, JSON.stringify(withoutOutlines(selection)));
  // Without a fixed time stamp every drawing would give another file.
  writeFileSync(ICON_FONT, svg2ttf(toSvgFont(glyphs), { ts: 0, version: '1.0' }).buffer);
}
