// Generates the iOS and Android projects in a scratch folder, to see that app.config.ts and its plugins fit.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'tavuro-native-'));
try {
  for (const path of ['package.json', 'app.json', 'app.config.ts', 'index.ts', 'src/Config', 'assets'])
    cpSync(path, join(folder, path), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    stdio: 'inherit',
  });

  const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  for (const unwanted of ['RECORD_AUDIO', 'ACCESS_BACKGROUND_LOCATION'])
    if (new RegExp(`${unwanted}"(?! tools:node="remove")`).test(manifest))
      throw new Error(`The Android project asks for ${unwanted}, which the app does not need.`);
} finally {
  rmSync(folder, { recursive: true, force: true });
}
