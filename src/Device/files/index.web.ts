import type { Files } from './types';

const read = async (uri: string): Promise<Blob> => {
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`No file at this address: ${answer.status}`);
  return answer.blob();
};

export const files: Files = {
  size: (uri) =>
    read(uri).then(
      (file) => file.size,
      () => 0,
    ),
  type: (uri) =>
    read(uri).then(
      (file) => file.type,
      () => '',
    ),
  download: async (url) => URL.createObjectURL(await read(url)),
  copy: async (uri) => URL.createObjectURL(await read(uri)),
  // A page has none: what is written there is for a command line.
  documentFolder: () => '/documents',
  async remove(uri) {
    URL.revokeObjectURL(uri);
  },
};
