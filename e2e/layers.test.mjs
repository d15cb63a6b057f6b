import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

const openDrawers = async () => {
  const { page, ...rest } = await host.openDesk('/gallery?page=drawers&keyboard=on');
  await page.emulateMedia({ reducedMotion: 'no-preference' }); // what is tried happens on the way
  await page.reload();
  return { page, ...rest };
};
/** Where it stands once it has come to rest. */
const topOf = async (element) => {
  let [top, before] = [0, -1];
  while (top !== before) {
    before = top;
    await element.page().waitForTimeout(700);
    top = Math.round((await element.boundingBox()).y);
  }
  return top;
};

for (const name of ['With an input', 'Card with a bar'])
  test(`the tab key stays in a drawer and doesn't shift it on its way: ${name}`, async () => {
    const { page, errors, close } = await openDrawers();
    const title = page.getByRole('dialog').getByText(name);
    const open = async () => {
      await page.getByRole('button', { name }).click();
      await title.waitFor();
    };
    await open();
    const usual = await topOf(title);
    await page.keyboard.press('Escape');
    await title.waitFor({ state: 'detached' });

    await open();
    for (let presses = 0; presses < 8; presses++) {
      await page.keyboard.press('Tab');
      await page.waitForTimeout(30);
      assert.ok(await page.evaluate(() => document.activeElement.closest('[role=dialog]') !== null));
    }
    assert.equal(await topOf(title), usual);
    assert.deepEqual(errors, []);
    await close();
  });

test('a drawer on its way back makes room for the keyboard again', async () => {
  const { page, errors, close } = await openDrawers();
  await page.getByRole('button', { name: 'With an input' }).click();
  const input = page.getByRole('dialog').getByRole('textbox');
  await page.waitForTimeout(1500);
  await input.focus();
  const raised = await topOf(input);
  await input.blur();
  await page.waitForTimeout(100);
  await input.focus();
  assert.equal(await topOf(input), raised);
  assert.deepEqual(errors, []);
  await close();
});

test('a drawer is as high as before when the screen was turned and turned back', async () => {
  const { page, errors, close } = await openDrawers();
  await page.getByRole('button', { name: 'Long list' }).click();
  const title = page.getByRole('dialog').getByText('Long list');
  const usual = await topOf(title);
  const { width, height } = page.viewportSize();
  for (const size of [
    { width: height, height: width / 3 },
    { width, height },
  ]) {
    await page.setViewportSize(size);
    await page.waitForTimeout(1500);
  }
  assert.equal(await topOf(title), usual);
  assert.deepEqual(errors, []);
  await close();
});
