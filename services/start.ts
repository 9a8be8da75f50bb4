import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { SAMPLE_EMAIL, SAMPLE_PASSWORD } from './accounts/samples.ts';
import { startServices } from './server.ts';

/** `npm start -- 192.168.1.20`: this machine's address in the network, where phones reach it. */
const host = process.argv[2];

const SERVICES_PORT = 4000;
const APP_PORT = 8081;

/** "localhost" may mean either of the first two; other programs listen on all addresses at once. */
const HOSTS = ['127.0.0.1', '::1', undefined, host];

const isFreeOn = (port: number, host?: string) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    // A machine may lack one of the addresses.
    probe.once('error', ({ code }: NodeJS.ErrnoException) => resolve(code !== 'EADDRINUSE'));
    probe.listen({ port, host }, () => probe.close(() => resolve(true)));
  });

async function findFreePort(port: number): Promise<number> {
  for (const host of HOSTS) if (!(await isFreeOn(port, host))) return findFreePort(port + 1);
  return port;
}

/** Waits for the bundler and lets it build the first page, so that the app opens at once. */
async function prepareApp(address: string) {
  const isUp = () =>
    fetch(`${address}/status`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isUp())) await wait(300);

  const page = await (await fetch(address)).text();
  const [, script] = /<script src="([^"]+)"/.exec(page) ?? [];
  if (script) await (await fetch(new URL(script, address))).arrayBuffer();
}

const { address, world, close } = await startServices({ port: await findFreePort(SERVICES_PORT), host });
world.events.on('mail', ({ to, subject, code }) => console.log(`Mail to ${to}: ${subject}: ${code}`));

const port = await findFreePort(APP_PORT);
const app = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', host ? '--lan' : '--localhost', '--port', String(port)],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_PUBLIC_SERVICES: address,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // Otherwise the bundler downloads a debugger of 115 MB and announces itself in the local network.
      EXPO_UNSTABLE_HEADLESS: '1',
    },
  },
);
app.on('exit', (code) => void close().then(() => process.exit(code ?? 0)));
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal));

const appAddress = `http://localhost:${port}`;
world.appAddress = `http://${host ?? 'localhost'}:${port}`;
await prepareApp(appAddress);
console.log(
  `\nTavuro runs at ${appAddress}: sign in as ${SAMPLE_EMAIL} with the password ${SAMPLE_PASSWORD}\n`,
);
