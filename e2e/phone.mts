import type { Browser } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples.ts';
import type { startServices } from '../services/server.ts';

export type Services = Awaited<ReturnType<typeof startServices>>;
export const phone = { viewport: { width: 390, height: 844 }, locale: 'en-GB' };

/** Opens the app for somebody who has signed in, with the tools that tell what it costs. */
export const openPhone = async (
  browser: Browser,
  { world, address }: Services,
  userId: number = PEOPLE.main,
) => {
  const context = await browser.newContext({ ...phone, reducedMotion: 'reduce' });
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  // Time of the processor: waiting for a busy machine is no work.
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' });

  world.accounts.need(userId).settings = { language: 'en' };
  await page.goto(address);
  await page.waitForFunction('window.dev?.open');
  await page.evaluate((answer) => (window as any).dev.signIn(answer), world.signIn(userId));
  await page.getByRole('tab').first().waitFor();

  const read = async (metric: string) => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === metric)!.value;
  };
  return {
    page,
    tab: (name: string) => page.getByTestId('tab-bar').getByRole('tab', { name }),
    open: (route: string, params?: object) =>
      page.evaluate(([name, given]) => (window as any).dev.open(name, given), [route, params] as const),
    /** The work of the main thread until now, in milliseconds. */
    readWork: async () => (await read('TaskDuration')) * 1000,
    /** What is still in memory after tidying up. */
    readMemory: async () => {
      await tools.send('HeapProfiler.collectGarbage');
      return {
        megabytes: (await read('JSHeapUsedSize')) / 1e6,
        nodes: await read('Nodes'),
        listeners: await read('JSEventListeners'),
      };
    },
    close: () => context.close(),
  };
};
export type Phone = Awaited<ReturnType<typeof openPhone>>;
