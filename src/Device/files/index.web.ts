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
  async remove(uri) {
    URL.revokeObjectURL(uri);
  },
};
