import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test';
import { findBrowser } from '../scripts/browser.ts';
import { startService } from '../service/index.ts';

/** One line of the table. A row whose screen isn't built yet has no `measure` and says what it waits for. */
export type Row = {
  name: string;
  aim?: number;
  unit: 'ms' | 'µs' | 'KB' | '%' | 'times' | 'drawings' | 'modules';
  waitsFor?: string;
  measure?(bench: Bench): Promise<number>;
};

/** What a row gets for each run: a fresh browser and a fresh service. */
export type Bench = {
  page: Page;
  url: string;
  /** Talks to the browser itself. */
  cdp: CDPSession;
  /** The processor becomes so many times slower: 4 is a cheap phone. */
  slow(times: number): Promise<void>;
  /** Opens the app, as `?as=par-1&child=st-101` would. */
  open(start?: Record<string, string>): Promise<void>;
  /** Tells the service: `control('answers', {...})`, `control('state', {...}, 'PATCH')`. */
  control(path: string, body: object, method?: string): Promise<void>;
};

export const launch = () => chromium.launch({ executablePath: findBrowser() });

/** `pace` fits the slowing to this machine; 1 leaves it as the row asks. */
export async function once(browser: Browser, web: string, row: Row, pace = 1) {
  const service = await startService({ port: 0, web });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(20_000);
  const cdp = await context.newCDPSession(page);
  try {
    return await row.measure?.({
      page,
      cdp,
      url: service.url,
      slow: async (rate) => void (await cdp.send('Emulation.setCPUThrottlingRate', { rate: Math.max(1, rate * pace) })),
      open: async (start = {}) => void (await page.goto(`${service.url}/?${new URLSearchParams(start)}`)),
      control: async (path, body, method = 'POST') => {
        const headers = { 'content-type': 'application/json' };
        const told = { method, headers, body: JSON.stringify(body) };
        const { ok, status } = await fetch(`${service.url}/__control/${path}`, told);
        if (!ok) throw new Error(`${method} /__control/${path}: ${status}`);
      },
    });
  } finally {
    await context.close();
    await service.stop();
  }
}
