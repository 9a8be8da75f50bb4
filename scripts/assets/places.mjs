// Where the drawn files go. All of these places are ignored by git.
import { fileURLToPath } from 'node:url';

const project = (path) => fileURLToPath(new URL(`../../${path}`, import.meta.url));

export const PICTURES = project('src/Themes/Images/');
export const GENERATED = project('assets/generated/');
export const SOUNDS = `${GENERATED}sounds/`;
export const ICON_FONT = `${GENERATED}kivicon.ttf`;
/** The whole font project, with all outlines, and the few lines of it that the app reads. */
export const GLYPH_TABLE = `${GENERATED}selection.json`;
export const GLYPH_CODES = `${GENERATED}glyphs.json`;
/** Carried into the browser build as it stands. */
export const PUBLIC = project('public/');
export const NOTICE = project('NOTICE.md');
