import assert from 'node:assert/strict';
import { after, before } from 'node:test';
import { checkAccessibility } from './accessibility.mjs';
import { launch } from './browser.mjs';
import { shiftClock } from './clock.mjs';

/** Where the tests' own host answers. */
export const address = process.env.HOST_ADDRESS;

/** Has an operation answer a customer in another way than usual: slow, failing, failing-later or losing. */
export const behave = (alias, operation, behaviour) =>
  fetch(`${address}/api/behaviour`, { method: 'POST', body: JSON.stringify({ alias, operation, behaviour }) });

/** Opens pages of the host, and checks each that it closes. */
export const withHost = () => {
  let browser;
  before(async () => {
    browser = await launch();
  });
  after(() => browser?.close());

  /**
   * The desk with its panel, and the phone on it; maybe touched by fingers, in another time zone, or at another time. `changes` has what
   * becomes of operations' answers on their way, `script` what runs first in each frame.
   */
  const openDesk = async (path = '/', { timezoneId, now, hasTouch, changes = {}, script } = {}) => {
    // High enough for the phone's full size: Playwright's clicks miss what a scaled frame shows.
    const context = await browser.newContext({ viewport: { width: 1200, height: 900 }, reducedMotion: 'reduce', timezoneId, hasTouch });
    await context.addInitScript(shiftClock, now ? now - Date.now() : Number(process.env.CLOCK_OFFSET));
    if (script) await context.addInitScript(script);
    const page = await context.newPage();
    for (const [operation, change] of Object.entries(changes)) {
      await page.route(`**/${operation}`, async (route) => {
        const response = await route.fetch();
        const json = await response.json();
        change(json.data);
        await route.fulfill({ response, json });
      });
    }
    const errors = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.goto(address + path);
    const phone = page.frameLocator('iframe[title="Phone"]');
    const press = (name) => phone.getByRole('button', { name, exact: true }).click();
    /** The service's answer to the next question that has the words in it. */
    const answerOf = async (operation, words = '') => {
      const response = await page.waitForResponse(
        (answer) => answer.url().endsWith(`/${operation}`) && answer.request().postData().includes(words),
      );
      return (await response.json()).data;
    };
    const close = async () => {
      assert.deepEqual(errors, []);
      await checkAccessibility(page);
      await context.close();
    };
    return { page, phone, press, answerOf, close };
  };
  return { openDesk };
};

/** An amount as the module shows it. */
export const write = (amount) => amount.toLocaleString('pt-BR', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
