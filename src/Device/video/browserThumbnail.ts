import { THUMBNAIL_SIDE } from './thumbnailSize';
import type { Video } from './types';

const happens = (event: string, element: HTMLVideoElement) =>
  new Promise<unknown>((resolve, reject) => {
    element.addEventListener(event, resolve, { once: true });
    element.addEventListener('error', () => reject(new Error('The video cannot be read')), { once: true });
  });

const toFile = (canvas: HTMLCanvasElement) =>
  new Promise<string>((resolve, reject) => {
    canvas.toBlob(
      (blob) => (blob ? resolve(URL.createObjectURL(blob)) : reject(new Error('No picture'))),
      'image/jpeg',
      0.8,
    );
  });

export const thumbnail: Video['thumbnail'] = async (uri, atMs) => {
  const element = document.createElement('video');
  // Without "crossOrigin" a browser lets nobody read a picture of the video.
  Object.assign(element, { crossOrigin: 'anonymous', muted: true, preload: 'auto', src: uri });
  try {
    await happens('loadeddata', element);
    const { videoWidth, videoHeight, duration } = element;
    const moment = atMs / 1000;
    element.currentTime = moment < duration ? moment : duration / 2;
    await happens('seeked', element);

    const scale = Math.min(1, THUMBNAIL_SIDE / Math.max(videoWidth, videoHeight));
    const canvas = document.createElement('canvas');
    canvas.width = Math.round(videoWidth * scale);
    canvas.height = Math.round(videoHeight * scale);
    canvas.getContext('2d')?.drawImage(element, 0, 0, canvas.width, canvas.height);
    return {
      uri: await toFile(canvas),
      width: canvas.width,
      height: canvas.height,
      durationMs: duration * 1000,
    };
  } finally {
    element.removeAttribute('src');
  }
};
