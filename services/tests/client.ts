import { after, test as add } from 'node:test';
import { SAMPLE_PASSWORD } from '../accounts/samples.ts';
import { startServices } from '../server.ts';

type Answer = { status: number; data: any; code?: string };

/** Node's own gives a promise that nobody needs to wait for. */
export const test = (name: string, run: () => Promise<void>) => void add(name, run);

/** A world of its own with the calls that the app makes to it; it ends with the test file. */
export async function openWorld() {
  const services = await startServices();
  after(() => services.close());

  async function send(method: string, path: string, body?: object, token?: string): Promise<Answer> {
    const headers = { 'content-type': 'application/json', authorization: `Bearer ${token ?? ''}` };
    const response = await fetch(services.address + path, { method, headers, body: JSON.stringify(body) });
    const data = await response.json();
    return { status: response.status, data, code: data?.error?.message };
  }

  async function ask(query: string, token?: string) {
    const { data } = await send('POST', '/graphql', { query }, token);
    const error = data.errors?.[0];
    return {
      data: data.data,
      code: error?.message,
      statusCode: error?.extensions.exception.meta.statusCode,
    };
  }

  const post = (path: string, body: object, token?: string) => send('POST', path, body, token);
  const logIn = (email: string | undefined, password = SAMPLE_PASSWORD) =>
    post('/auth/login', { email, password, deviceToken: `device of ${email}` });

  return { ...services, send, post, ask, logIn };
}
