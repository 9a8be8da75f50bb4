import { Image } from 'expo-image';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { finishInBackground } from '../finishInBackground';
import { makeQueue } from '../makeQueue';
import type { Picture, PictureChange } from './types';

type Source = Parameters<typeof ImageManipulator.manipulate>[0];

const FORMATS = { jpeg: SaveFormat.JPEG, png: SaveFormat.PNG };

async function draw(source: Source, changes: PictureChange[]) {
  const context = ImageManipulator.manipulate(source);
  for (const change of changes) {
    if ('resize' in change) context.resize(change.resize);
    else context.crop(change.crop);
  }
  // Decoded pictures are large, which the garbage collector does not see.
  return context.renderAsync().finally(() => context.release());
}

/** Decodes the picture no larger than it is needed. */
async function drawSmall(uri: string, changes: PictureChange[]) {
  const [first] = changes;
  if (!first || !('resize' in first)) return null;
  const { width, height } = first.resize;
  const small = await Image.loadAsync(uri, {
    ...(width && { maxWidth: Math.ceil(width) }),
    ...(height && { maxHeight: Math.ceil(height) }),
  });
  return draw(small, changes).finally(() => small.release());
}

/** In its own size a photo may take hundreds of megabytes: several at once would end the app. */
const inTurn = makeQueue();

const write: Picture['edit'] = async (uri, changes, { format = 'jpeg', quality = 1 } = {}) => {
  // Android's loader gives a moving picture, such as a GIF, in a form that cannot be edited.
  const small = await drawSmall(uri, changes).catch(() => null);
  const picture = small ?? (await inTurn(() => draw(uri, changes)));
  try {
    const saved = await picture.saveAsync({ format: FORMATS[format], compress: quality });
    return { uri: saved.uri, width: saved.width, height: saved.height };
  } finally {
    picture.release();
  }
};

export const edit: Picture['edit'] = (...given) => finishInBackground(() => write(...given));
