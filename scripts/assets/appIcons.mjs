// What the system shows of the app before it runs: its icon, and the picture while it opens.
import { layOver } from './layers.mjs';
import { GENERATED } from './places.mjs';

const PALE_BLUE = '#EBF8FF';
const mark = (size) => [['own:mark', 0.5, 0.5, size]];

export async function drawAppIcons() {
  const icon = await layOver(mark(0.66), 1024, 1024, PALE_BLUE);
  // Stores refuse an icon with transparency.
  await icon.clone().flatten().toFile(`${GENERATED}icon.png`);
  await icon.clone().resize(48).toFile(`${GENERATED}favicon.png`);
  // Android cuts the foreground to a shape of the phone's own: only its middle two thirds are safe.
  await (await layOver(mark(0.46), 1024, 1024)).toFile(`${GENERATED}icon-foreground.png`);
  await (await layOver(mark(0.9), 512, 512)).toFile(`${GENERATED}splash.png`);
  // Android shows only the shape of a notice's icon.
  const notice = await layOver([['own:mark-white#FFFFFF', 0.5, 0.5, 0.92]], 96, 96);
  await notice.toFile(`${GENERATED}icon-notice.png`);
}
