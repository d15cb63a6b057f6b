import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

const openDrawers = async (gallery = 'drawers') => {
  const { page, ...rest } = await host.openDesk(`/gallery?page=${gallery}&keyboard=on`);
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
    const { page, close } = await openDrawers();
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
    await close();
  });

test('the tab key goes on from a field that is filled in', async () => {
  const { page, close } = await openDrawers();
  await page.getByRole('button', { name: 'With a form' }).click();
  const drawer = page.getByRole('dialog');
  await topOf(drawer.getByRole('textbox', { name: 'County' }));
  await drawer.getByRole('textbox', { name: 'County' }).fill('Braga');
  await page.keyboard.press('Tab');
  assert.ok(await drawer.getByRole('textbox', { name: 'Country' }).evaluate((field) => field === document.activeElement));
  await close();
});

test('a double tap on a tag takes off that one alone, though the next one comes into its place', async () => {
  const path = `/?flow=R153&alias=usual-${crypto.randomUUID()}&company=TVQ&language=EN`;
  const { page, phone, press, close } = await host.openDesk(path);
  await phone
    .getByRole('button', { name: /^More options: /, disabled: false })
    .first()
    .click();
  await press('Add tags');
  for (const place of [0, 1, 2]) await phone.getByRole('checkbox').nth(place).check();
  await press('Confirm');
  await phone.getByRole('link', { name: 'See all transactions' }).click();
  const tags = phone.getByRole('button', { name: /^Remove tags: / });
  await tags.nth(2).waitFor();
  const [names, { x, y }] = await Promise.all([tags.allInnerTexts(), tags.first().boundingBox()]);
  await page.mouse.click(x + 10, y + 10);
  await page.waitForTimeout(400);
  await page.mouse.click(x + 10, y + 10);
  await tags.nth(names.length - 1).waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  assert.deepEqual(await tags.allInnerTexts(), names.slice(1));
  await close();
});

test('a quick tap elsewhere counts: one row unticked, another ticked', async () => {
  const { page, phone, press, close } = await host.openDesk(`/?flow=R153&alias=usual-${crypto.randomUUID()}&company=QX&language=EN`);
  await phone.getByRole('link', { name: 'See all transactions' }).click();
  await press('Select');
  const rows = phone.getByRole('checkbox', { disabled: false });
  await rows.first().click();
  await phone.getByRole('button', { name: 'Clear selection' }).waitFor();
  const [wrong, right] = await Promise.all([rows.nth(0).boundingBox(), rows.nth(1).boundingBox()]);
  await page.mouse.click(wrong.x + 40, wrong.y + wrong.height / 2);
  await page.waitForTimeout(150);
  await page.mouse.click(right.x + 40, right.y + right.height / 2);
  await phone.getByRole('checkbox', { checked: true }).waitFor();
  await close();
});

test('a drawer on its way back makes room for the keyboard again', async () => {
  const { page, close } = await openDrawers();
  await page.getByRole('button', { name: 'With an input' }).click();
  const input = page.getByRole('dialog').getByRole('textbox');
  await page.waitForTimeout(1500);
  await input.focus();
  const raised = await topOf(input);
  await input.blur();
  await page.waitForTimeout(100);
  await input.focus();
  assert.equal(await topOf(input), raised);
  await close();
});

test('a drawer is as high as before when the screen was turned and turned back', async () => {
  const { page, close } = await openDrawers();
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
  const top = await topOf(title);
  assert.ok(Math.abs(top - usual) <= 1, `${top} instead of ${usual}`); // parts of a point are rounded
  await close();
});

for (const gallery of ['drawers', 'bottom-drawers'])
  test(`in a drawer, a field stands above the keyboard and below the errors of the one before: ${gallery}`, async () => {
    const { page, close } = await openDrawers(gallery);
    await page.setViewportSize({ width: 390, height: 844 });
    await page.getByRole('button', { name: 'With a form' }).click();
    const drawer = page.getByRole('dialog');
    await topOf(drawer.getByText('Please check it'));
    const error = await drawer.getByText('Please check it').boundingBox();
    assert.ok((await drawer.getByRole('textbox', { name: 'County' }).boundingBox()).y > error.y + error.height);

    const last = drawer.getByRole('textbox', { name: 'Postcode' });
    await last.focus();
    const top = await topOf(last);
    const keyboard = await page.getByRole('region', { name: 'Keyboard' }).boundingBox();
    assert.ok(top > 0 && top + (await last.boundingBox()).height < keyboard.y);
    await close();
  });

test('a double tap on an option chooses that one, though its list is on its way out', async () => {
  const { page, close } = await openDrawers('fields');
  await page.setViewportSize({ width: 390, height: 844 });
  const field = page.getByRole('textbox', { name: 'Month', exact: true });
  await field.click({ force: true }); // the field as a whole takes the press
  const option = page.getByRole('dialog', { name: 'Month' }).getByText('Abril');
  await topOf(option);
  const { x, y } = await option.boundingBox();
  await page.mouse.click(x + 20, y + 8);
  await page.waitForTimeout(60);
  await page.mouse.click(x + 20, y + 8);
  await option.waitFor({ state: 'detached' });
  assert.equal(await field.inputValue(), 'Abril');
  await close();
});
