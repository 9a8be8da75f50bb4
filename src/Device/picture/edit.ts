import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { Picture } from './types';

const FORMATS = { jpeg: SaveFormat.JPEG, png: SaveFormat.PNG };

export const edit: Picture['edit'] = async (uri, changes, { format = 'jpeg', quality = 1 } = {}) => {
  const context = ImageManipulator.manipulate(uri);
  for (const change of changes) {
    if ('resize' in change) context.resize(change.resize);
    else context.crop(change.crop);
  }
  const picture = await context.renderAsync();
  try {
    const saved = await picture.saveAsync({ format: FORMATS[format], compress: quality });
    return { uri: saved.uri, width: saved.width, height: saved.height };
  } finally {
    // Decoded pictures are large, which the garbage collector does not see.
    picture.release();
    context.release();
  }
};
