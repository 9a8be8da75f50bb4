// A short film: the camera drifts over a painted place. It has no sound.
import { writeFile } from 'node:fs/promises';
import encoders from 'h264-mp4-encoder';

import { paintLandscape } from './landscape.mjs';
import { rasterize } from './painting.mjs';

const [WIDTH, HEIGHT] = [540, 960];
const RATE = 24;
const SECONDS = 4;

/** The part of a picture that the camera sees, copied line by line. */
function cut({ data, info }, left, top) {
  const frame = new Uint8Array(WIDTH * HEIGHT * 4);
  for (let row = 0; row < HEIGHT; row++) {
    const start = ((top + row) * info.width + left) * 4;
    frame.set(data.subarray(start, start + WIDTH * 4), row * WIDTH * 4);
  }
  return frame;
}

export async function drawClip(place, file) {
  const size = { width: Math.round(WIDTH * 1.35), height: Math.round(HEIGHT * 1.15) };
  const picture = await rasterize(paintLandscape({ ...place, ...size }))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const encoder = await encoders.createH264MP4Encoder();
  Object.assign(encoder, {
    width: WIDTH,
    height: HEIGHT,
    frameRate: RATE,
    quantizationParameter: 28,
    groupOfPictures: RATE,
  });
  encoder.initialize();
  for (let frame = 0; frame < RATE * SECONDS; frame++) {
    // Slow at both ends.
    const way = (1 - Math.cos((frame / (RATE * SECONDS)) * Math.PI)) / 2;
    const left = Math.round((size.width - WIDTH) * way);
    encoder.addFrameRgba(cut(picture, left, Math.round((size.height - HEIGHT) * (1 - way))));
  }
  encoder.finalize();
  await writeFile(file, encoder.FS.readFile(encoder.outputFilename));
  encoder.delete();
}
