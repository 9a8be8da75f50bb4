import type { Picture } from './types';

/** The browser's decoded pictures are large: each is drawn once, from its own file into its final size. */
export const edit: Picture['edit'] = async (uri, changes, { format = 'jpeg', quality = 1 } = {}) => {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = uri;
  await image.decode();

  let [x, y, width, height] = [0, 0, image.naturalWidth, image.naturalHeight];
  // How many points of the file stand for one of the result.
  let [scaleX, scaleY] = [1, 1];
  for (const change of changes) {
    if ('crop' in change) {
      x += change.crop.originX * scaleX;
      y += change.crop.originY * scaleY;
      ({ width, height } = change.crop);
    } else {
      const { resize } = change;
      const newWidth = resize.width ?? ((resize.height ?? height) * width) / height;
      const newHeight = resize.height ?? (newWidth * height) / width;
      scaleX *= width / newWidth;
      scaleY *= height / newHeight;
      [width, height] = [newWidth, newHeight];
    }
  }

  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width);
  canvas.height = Math.round(height);
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, x, y, width * scaleX, height * scaleY, 0, 0, canvas.width, canvas.height);
  const file = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, `image/${format}`, quality);
  });
  if (!file) throw new Error('The browser cannot write this picture');
  return { uri: URL.createObjectURL(file), width: canvas.width, height: canvas.height };
};
