import type { Fixture } from './fixtures';
import { toFixture } from './toFixture';

const ALBUM = 'My files';

const readable = async (files: File[]) => {
  const read = await Promise.allSettled(files.map((file) => toFixture(file, ALBUM)));
  return read.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
};

/** Opens the browser's file chooser; unreadable files are left out. Works only right after a press. */
export const chooseFiles = () =>
  new Promise<Fixture[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', multiple: true, accept: 'image/*,video/*' });
    input.onchange = () => resolve(readable([...(input.files ?? [])]));
    input.oncancel = () => resolve([]);
    input.click();
  });
