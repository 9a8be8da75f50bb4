import { SharedObject } from './expoObjects.ts';
import { send } from './network.ts';

type Part = string | { uri: string };
const files = new Map<string, number[]>();
const join = (parts: Part[]) =>
  parts.map((part) => (typeof part === 'string' ? part : part.uri).replace(/\/$/, '')).join('/');

class FileSystemFile extends SharedObject {
  uri: string;

  constructor(...parts: Part[]) {
    super();
    this.uri = join(parts);
  }
  private get bytes() {
    return files.get(this.uri) ?? [];
  }
  get exists() {
    return files.has(this.uri);
  }
  get size() {
    return this.bytes.length;
  }
  get type() {
    return /mp4$/.test(this.uri) ? 'video/mp4' : 'image/png';
  }
  validatePath() {}
  create() {
    files.set(this.uri, []);
  }
  delete() {
    files.delete(this.uri);
  }
  async copy(to: FileSystemFile) {
    files.set(to.uri, [...this.bytes]);
  }
  open() {
    const { bytes } = this;
    let at = 0;
    return {
      readBytes: (count: number) => new Uint8Array(bytes.slice(at, (at += count))),
      writeBytes: (more: Uint8Array) => more.forEach((byte) => bytes.push(byte)),
      close: () => {},
    };
  }
}

class FileSystemDirectory extends SharedObject {
  exists = true;
  uri: string;

  constructor(...parts: Part[]) {
    super();
    this.uri = join(parts);
  }
  validatePath() {}
  create() {}
  delete() {}
  listAsRecords() {
    return [];
  }
}

type Options = { httpMethod: string; headers?: Record<string, string> };
class FileSystemUploadTask extends SharedObject {
  async start(url: string, { uri }: FileSystemFile, { httpMethod, headers }: Options) {
    const body = files
      .get(uri)!
      .map((byte) => String.fromCharCode(byte))
      .join('');
    return send({ url, method: httpMethod, headers: Object.entries(headers ?? {}), body });
  }
  cancel() {}
}

export const FileSystem = {
  FileSystemFile,
  FileSystemDirectory,
  FileSystemUploadTask,
  documentDirectory: 'file:///documents/',
  cacheDirectory: 'file:///cache/',
  bundleDirectory: 'file:///app/',
  totalDiskSpace: 1e11,
  availableDiskSpace: 1e10,
  info: () => ({ exists: true }),
  downloadFileAsync: async (_url: string, to: FileSystemFile) => {
    files.set(to.uri, [1, 2, 3]);
    return to.uri;
  },
};

const PNG =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
/** What the phone's album holds: five pictures and a video. */
export const photos = Array.from({ length: 6 }, (_, at) => {
  const uri = `file:///photos/photo${at}.png`;
  files.set(
    uri,
    Array.from(atob(PNG), (letter) => letter.charCodeAt(0)),
  );
  const isVideo = at === 5;
  const time = Date.now() - at * 1e6;
  return {
    id: `${at + 1}`,
    filename: `photo${at}.png`,
    uri,
    localUri: uri,
    mediaType: isVideo ? 'video' : 'photo',
    albumId: 'a',
    width: 1200,
    height: 900,
    duration: isVideo ? 12 : 0,
    creationTime: time,
    modificationTime: time,
    mediaSubtypes: [],
  };
});
