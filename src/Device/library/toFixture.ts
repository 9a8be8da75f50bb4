import type { Fixture } from './fixtures';

const measurePhoto = async (url: string) => {
  const image = new Image();
  image.src = url;
  await image.decode();
  return { width: image.naturalWidth, height: image.naturalHeight, durationMs: 0 };
};

/** Browsers show no video as a picture: this is its first frame. */
function drawPoster(video: HTMLVideoElement) {
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return canvas.toDataURL('image/jpeg', 0.7);
}

const measureVideo = (url: string) =>
  new Promise<Pick<Fixture, 'width' | 'height' | 'durationMs' | 'posterUri'>>((resolve, reject) => {
    const video = document.createElement('video');
    video.muted = true;
    video.preload = 'auto';
    video.onloadeddata = () =>
      resolve({
        width: video.videoWidth,
        height: video.videoHeight,
        durationMs: video.duration * 1000,
        posterUri: drawPoster(video),
      });
    video.onerror = () => reject(new Error('The browser cannot read this video'));
    video.src = url;
  });

/** Rejects when the browser cannot show the file. */
export async function toFixture(file: Blob, album: string): Promise<Fixture> {
  // The "#" keeps the address whole when "?id=..." is put behind it.
  const url = `${URL.createObjectURL(file)}#`;
  const type = file.type.startsWith('video/') ? 'video' : 'photo';
  const measures = await (type === 'video' ? measureVideo(url) : measurePhoto(url));
  return { url, type, album, filename: file instanceof File ? file.name : undefined, ...measures };
}
