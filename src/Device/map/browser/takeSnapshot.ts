import type { MapHandle } from '../types';

type Options = Parameters<MapHandle['takeSnapshot']>[0];

const isDrawn = (part: HTMLCanvasElement | HTMLImageElement) =>
  part instanceof HTMLCanvasElement || (part.complete && part.naturalWidth > 0);

/** Draws the tiles and the pictures of the markers; other content of a marker is left out. */
export async function takeSnapshot(
  element: HTMLElement,
  sea: string,
  { width, height, quality = 0.9 }: Options,
) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser cannot draw');
  const frame = element.getBoundingClientRect();
  const scale = Math.max(width / frame.width, height / frame.height);
  context.fillStyle = sea;
  context.fillRect(0, 0, width, height);
  context.translate((width - frame.width * scale) / 2, (height - frame.height * scale) / 2);
  context.scale(scale, scale);
  for (const part of element.querySelectorAll<HTMLCanvasElement | HTMLImageElement>('canvas, img')) {
    const box = part.getBoundingClientRect();
    if (box.width && isDrawn(part)) {
      context.drawImage(part, box.left - frame.left, box.top - frame.top, box.width, box.height);
    }
  }
  return new Promise<string>((resolve, reject) => {
    canvas.toBlob(
      (blob) => (blob ? resolve(URL.createObjectURL(blob)) : reject(new Error('No picture'))),
      'image/jpeg',
      quality,
    );
  });
}
