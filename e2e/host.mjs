import { after, before } from 'node:test';
import { launch } from './browser.mjs';

/** Where the tests' own host answers. */
export const address = process.env.HOST_ADDRESS;

/** Opens pages of the host; what a page throws fails the test that closes it. */
export const withHost = () => {
  let browser;
  before(async () => {
    browser = await launch();
  });
  after(() => browser?.close());

  /** The desk with its panel, and the phone on it. */
  const openDesk = async (path = '/') => {
    // High enough for the phone's full size: Playwright's clicks miss what a scaled frame shows.
    const context = await browser.newContext({ viewport: { width: 1200, height: 900 }, reducedMotion: 'reduce' });
    const page = await context.newPage();
    const errors = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.goto(address + path);
    return { page, phone: page.frameLocator('iframe[title="Phone"]'), errors, close: () => context.close() };
  };
  return { openDesk };
};
