import { spawn, type ChildProcess } from 'node:child_process';
import { join } from 'node:path';

import { expect, test } from '@playwright/test';

/** Ends the whole family: npm starts the services, and these the bundler. */
const end = (app: ChildProcess) =>
  new Promise((resolve) => {
    app.once('exit', resolve);
    process.kill(-app.pid!, 'SIGTERM');
  });

test('"npm start" opens an app that signs in with the account it names and shows posts', async ({ page }) => {
  test.skip(process.platform === 'win32', 'Process groups are needed to end what was started');
  test.setTimeout(600_000);
  const app = spawn('npm', ['start'], {
    cwd: join(__dirname, '..'),
    detached: true,
    env: { ...process.env, CI: '1', FORCE_COLOR: '0' },
  });
  try {
    const [, address, email, password] = await new Promise<string[]>((resolve, reject) => {
      let printed = '';
      const read = (text: Buffer) => {
        printed += text;
        const line = /runs at (\S+): sign in as (\S+) with the password (\S+)/.exec(printed);
        if (line) resolve(line);
      };
      app.stdout.on('data', read);
      app.stderr.on('data', read);
      app.once('exit', (code) => reject(new Error(`"npm start" ended with ${code}:\n${printed}`)));
    });

    // Each part of the app is bundled when it is first asked for.
    page.setDefaultTimeout(120_000);
    const patient = expect.configure({ timeout: 120_000 });
    const button = (name: RegExp) => page.getByRole('button', { name }).last();
    await page.goto(address!);
    await button(/^Skip$/).click();
    await page.getByRole('tab', { name: 'Message' }).click();
    await button(/^Sign-in Now$/).click();
    await button(/^Sign in$/).click();
    await page.getByPlaceholder('Email').fill(email!);
    await page.getByPlaceholder('Password').fill(password!);
    await page.getByPlaceholder('Password').press('Enter');
    await patient(page.getByPlaceholder('Password')).toHaveCount(0);

    await page.getByRole('tab', { name: /^(Community|Cộng đồng)/ }).click();
    await patient(page.getByRole('button', { name: /^(Comment|Bình luận)$/ }).first()).toBeVisible();
    const isDrawn = () =>
      page
        .locator('img[src*="/media-store/"]')
        .evaluateAll((pictures) => pictures.some((one) => (one as HTMLImageElement).naturalWidth > 300));
    await patient.poll(isDrawn).toBe(true);
  } finally {
    await end(app);
  }
});
