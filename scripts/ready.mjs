// Plain Node: makes a fresh clone ready. `node scripts/ready.mjs [browser]`
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const run = (cmd, ...args) =>
  execFileSync(cmd, args, { stdio: 'inherit', shell: process.platform === 'win32' });
function end(fault) {
  console.error(fault);
  process.exit(1);
}
/** What a command that fails has printed is all there is to say. */
function need(cmd, ...args) {
  try {
    run(cmd, ...args);
  } catch {
    end(`"${[cmd, ...args].join(' ')}" has failed: see above.`);
  }
}
const read = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;

function installed() {
  try {
    const have = read('node_modules/.package-lock.json');
    return Object.entries(read('package-lock.json')).every(
      ([path, p]) => !path || p.optional || have[path]?.version === p.version,
    );
  } catch {
    return false;
  }
}
export function findBrowser() {
  const names = [
    'chromium-headless-shell',
    'chromium',
    'chromium-browser',
    'google-chrome',
    'google-chrome-stable',
  ];
  const places = (process.env.PATH ?? '').split(delimiter);
  const known = [
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  ];
  return [process.env.CHROMIUM, ...names.flatMap((n) => places.map((p) => join(p, n))), ...known].find(
    (f) => {
      try {
        accessSync(f, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    },
  );
}
if (process.argv[1]?.endsWith('ready.mjs')) {
  const oldest = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0)
    end(`Node ${oldest} or newer is needed; this is ${process.version}.`);
  if (!installed()) {
    console.log('Installing packages (npm ci) ...');
    need('npm', 'ci', '--no-audit', '--no-fund');
  }
  need('node', 'scripts/patch.mjs');
  need('npm', 'run', '--silent', 'generate');
  need('node', '--import', 'tsx', 'services/ready.ts');
  if (process.argv[2] === 'browser' && !findBrowser()) {
    if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
      try {
        run('apt-get', 'update', '-qq');
        run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium-headless-shell');
      } catch {
        /* told below */
      }
    }
    if (!findBrowser())
      end(
        'The browser tests need Chromium or Chrome, and none was found on PATH.\nInstall one (Debian: sudo apt install chromium; macOS, Windows: Google Chrome), or set CHROMIUM to its full path.',
      );
  }
}
