import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

// Each on the day on which the clocks change; on the Azores, that day begins at one o'clock.
const PLACES = [
  { theme: 'Aurelle', language: 'PT', timezoneId: 'Atlantic/Azores', now: '2024-03-31T12:00Z', first: '30 de março', last: '2 de abril' },
  { theme: 'Solenne', language: 'EN', timezoneId: 'Europe/Lisbon', now: '2024-10-27T12:00Z', first: '26 October', last: '2 November' },
];
const STATES = {
  PT: { today: 'hoje', start: 'início do período', between: 'dentro do período', end: 'fim do período' },
  EN: { today: 'today', start: 'start of period', between: 'within the period', end: 'end of period' },
};

for (const { theme, language, timezoneId, now, first, last } of PLACES)
  test(`a period is chosen across the change of the clocks: ${theme}, ${timezoneId}`, async () => {
    const address = `/gallery?page=calendars&theme=${theme}&language=${language}`;
    const { page, close } = await host.openDesk(address, { timezoneId, now: new Date(now) });
    const { today, start, between, end } = STATES[language];
    const day = (name) => page.getByRole('button', { name, exact: true }).last();

    await page.getByRole('button', { name: `${today}, ${start}` }).waitFor();
    await day(first).click();
    await day(`${first}, ${start}`).waitFor();
    await day(last).click();
    await day(`${last}, ${end}`).waitFor();
    await page.getByRole('button', { name: `${today}, ${between}` }).waitFor();

    const fortnight = await page.getByTestId(/^of two weeks: \d/).allTextContents();
    assert.equal(new Set(fortnight).size, 14, fortnight.join(' '));
    await close();
  });

for (const { theme, language, timezoneId, now } of PLACES)
  test(`each day of a cycle stands once, and is told as itself: ${theme}, ${timezoneId}`, async () => {
    const address = `/gallery?page=calendar-variants&theme=${theme}&language=${language}`;
    const { page, close } = await host.openDesk(address, { timezoneId, now: new Date(now) });
    await page.getByRole('button', { name: STATES[language].today }).first().click();
    await page.getByText(`A cycle: ${now.slice(0, 10)}`).waitFor();
    const days = (await page.getByRole('button').allTextContents()).slice(0, 31);
    assert.deepEqual(days.map(Number), [25, 26, 27, 28, 29, 30, 31, ...Array.from({ length: 24 }, (_, index) => index + 1)]);
    await close();
  });

test('a few weeks fold to the chosen one, and a pager goes to the month of another year', async () => {
  const address = '/gallery?page=calendar-variants&theme=Solenne&language=EN';
  const { page, close } = await host.openDesk(address, { timezoneId: 'Atlantic/Azores', now: new Date('2024-04-17T12:00Z') });
  const press = (name) => page.getByRole('button', { name, exact: true }).first().click();

  await press('10 April');
  await page.getByText('8 Apr - 14 Apr').waitFor();
  await press('Next');
  await page.getByText('15 Apr - 21 Apr').waitFor();
  await page.getByRole('link', { name: 'Show more' }).click();
  await page.getByText('1 Apr - 28 Apr').waitFor();

  await press('April 2024');
  await press('2025');
  await press('January');
  await press('January 2025');
  await page.getByRole('button', { name: '2023', exact: true }).waitFor();
  await close();
});

test('a picker shows the whole choice, then goes; one with a button of its own waits for it', async () => {
  const address = '/gallery#page=date-pickers&theme=Aurelle&language=EN';
  const { phone, close } = await host.openDesk(address, { timezoneId: 'Atlantic/Azores', now: new Date('2024-03-31T12:00Z') });
  const press = (name) => phone.getByRole('button', { name, exact: true }).click();

  await press('One day');
  await press('March 2024');
  await press('2025');
  await press('Jan');
  await press('9 January');
  await phone.getByRole('dialog', { name: 'Calendar' }).waitFor({ state: 'hidden' });
  assert.equal(await phone.getByLabel('One day').first().inputValue(), '09/01/2025');

  await press('A period');
  await press('29 March');
  await press('31 March');
  await phone.getByRole('button', { name: '31 March, end of period' }).waitFor();
  await press('Confirm');
  await phone.getByRole('button', { name: '29/03/2024 - 31/03/2024' }).waitFor();
  await phone.getByRole('dialog', { name: 'Calendar' }).waitFor({ state: 'hidden' });
  await close();
});

test('on a large screen the picker stands beside its field, with a month on each side', async () => {
  const { page, close } = await host.openDesk('/gallery?page=date-pickers&theme=Solenne&language=EN', {
    now: new Date('2024-04-17T12:00Z'),
  });
  await page.getByRole('button', { name: 'Two months' }).click();
  await page.getByText('May 2024').waitFor();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByText('June 2024').waitFor();
  await page.getByRole('button', { name: '30 May', exact: true }).click();
  await page.getByRole('button', { name: '2 June', exact: true }).click();
  await page.getByText('June 2024').waitFor({ state: 'hidden' });
  assert.equal(await page.getByRole('textbox', { name: 'Two months' }).inputValue(), '30/05/2024 - 02/06/2024');
  await close();
});
