import type { Reply } from '../questions.ts';
import { later } from './clock.ts';
import { SharedObject } from './expoObjects.ts';
import { send } from './network.ts';

const PIECE = 1000;
const encode = (text: string) => new TextEncoder().encode(text);

class NativeResponse extends SharedObject {
  declare reply: Reply & { url: string };

  get status() {
    return this.reply.status;
  }
  get statusText() {
    return '';
  }
  get url() {
    return this.reply.url;
  }
  get redirected() {
    return false;
  }
  get bodyUsed() {
    return false;
  }
  get _rawHeaders() {
    return this.reply.headers;
  }
  /** It comes in pieces, as on phones while an answer is still under way. */
  async startStreaming() {
    const bytes = encode(this.reply.body);
    for (let at = 0; at < bytes.length; at += PIECE)
      later(() => this.emit('didReceiveResponseData', bytes.slice(at, at + PIECE)), 5);
    later(() => this.emit('didComplete'), 10);
    return null;
  }
  cancelStreaming() {}
  async arrayBuffer() {
    return encode(this.reply.body).buffer;
  }
  async text() {
    return this.reply.body;
  }
}

type Options = { method: string; headers: [string, string][] };
class NativeRequest extends SharedObject {
  declare private end?: (error: Error) => void;

  constructor(private response: NativeResponse) {
    super();
  }
  start(url: string, { method, headers }: Options, bytes?: Uint8Array) {
    return new Promise((resolve, reject) => {
      this.end = reject;
      later(() => {
        try {
          const body = bytes && Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
          const reply = send({ url, method, headers, body });
          Object.defineProperty(this.response, 'reply', { value: { url, ...reply } });
          resolve(this.response);
        } catch (error) {
          reject(error);
        }
      }, 30);
    });
  }
  cancel() {
    this.end?.(new Error('The request was canceled'));
  }
}

export const ExpoFetchModule = { NativeRequest, NativeResponse };
