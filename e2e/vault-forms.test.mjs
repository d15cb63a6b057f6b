import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

// West and east of Greenwich, where a day at 00:00 UTC is another one by the phone's clock.
const PLACES = [
  { theme: 'Aurelle', timezoneId: 'America/Noronha', field: 'Data', chosen: 'Data, 29 de fevereiro de 2028', language: 'PT', month: 'fev' },
  { theme: 'Solenne', timezoneId: 'Pacific/Auckland', field: 'Date', chosen: 'Date, February 29, 2028', language: 'EN', month: 'feb' },
];

for (const { theme, timezoneId, field, chosen, language, month } of PLACES)
  test(`a date field keeps the day that was chosen: ${theme}, ${timezoneId}`, async () => {
    const address = `/gallery?page=form-fields&theme=${theme}&language=${language}`;
    const { page, close } = await host.openDesk(address, { timezoneId, now: new Date('2026-12-23T12:00Z') });
    const press = (id) => page.getByTestId(`nestra-${id}`).click();

    await page.getByRole('button', { name: new RegExp(`^${field}, `) }).click();
    await press('calendar-view-default-header-chip');
    await press('calendar-view-year-chips-2028');
    await press(`calendar-view-month-chips-${month}`);
    await press('calendar-view-default-days-29-02-2028');
    await press('button-calendar');
    await page.getByRole('button', { name: chosen, exact: true }).waitFor();
    await close();
  });

const TYPED = [
  ['2.800', '2.800'],
  ['1.234.567', '1.234.567'],
  ['1.850,00', '1.850,00'],
  ['0.500', '0,50'],
  ['12,500', '12,50'],
  ['12.500', '12.500', '12,50'],
  ['12500', '12.500', '1.250'],
];

test('amounts are read as they are typed, key by key, and taken back', async () => {
  const { page, close } = await host.openDesk('/gallery?page=form-fields&language=EN');
  const amount = page.getByRole('textbox', { name: 'Amount' });
  const shown = [];
  for (const [keys, , rest] of TYPED) {
    await amount.fill('');
    await amount.pressSequentially(keys);
    const typed = await amount.inputValue();
    await amount.press('Backspace');
    shown.push(rest ? [keys, typed, await amount.inputValue()] : [keys, typed]);
  }
  assert.deepEqual(shown, TYPED);
  await close();
});

test('the page makes way for the keyboard', async () => {
  const { page, close } = await host.openDesk('/gallery?page=form-fields&language=EN&keyboard=on');
  await page.setViewportSize({ width: 390, height: 620 });
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.click();
  await page.keyboard.type('1234.5');
  assert.equal(await amount.inputValue(), '1.234,5');

  const done = page.getByRole('button', { name: 'Done' });
  await done.click({ trial: true }); // once the keyboard has come to rest
  const [field, keyboard] = await Promise.all([amount, page.getByRole('region', { name: 'Keyboard' })].map((part) => part.boundingBox()));
  assert.ok(field.y + field.height < keyboard.y);
  await done.click();
  await done.waitFor({ state: 'hidden' });
  await close();
});

test('on small phones, a name for what is decided later is seen as it is typed', async () => {
  const alias = `undecided-${crypto.randomUUID()}`;
  const { page, close } = await host.openDesk(`/?panel=false&flow=R154&alias=${alias}&language=EN&keyboard=on`);
  await page.setViewportSize({ width: 320, height: 568 });
  const press = (id) => page.getByTestId(`nestra-${id}`).click();
  await press('dashboard-create-button');
  await press('categories-decidelater-button');
  await page.getByText('Once only').click();
  await press('decidelater-amount-chip0');
  await press('deciderlater-submit-button');
  const name = page.getByTestId('nestra-personalization-drawer-input');
  await name.click();
  await page.getByRole('region', { name: 'Keyboard' }).waitFor();
  await page.waitForTimeout(1000); // until the drawer has moved
  const { x, y, width, height } = await name.boundingBox();
  const isSeen = (input, place) => input.contains(document.elementFromPoint(...place));
  for (const edge of [y + 1, y + height - 1]) assert.ok(await name.evaluate(isSeen, [x + width / 2, edge]), `at ${edge}`);
  await close();
});
