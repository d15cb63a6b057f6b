import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

test('a page sees the measures of the device that it stands on', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=responsive-styles');
  await phone.getByText('This screen is a mobile').waitFor();
  await page.getByLabel('device').selectOption('Tablet');
  await phone.getByText('This screen is a tablet').waitFor();
  await close();
});

test('parts of the module’s screens find the customer’s store, a navigator and the chosen language', async () => {
  const { phone, close } = await host.openDesk('/gallery#page=modals&language=EN');
  await phone.getByRole('button', { name: 'Offline' }).click();
  await phone.getByText('Oops... your connection seems to be down').waitFor();
  await close();
});

for (const gallery of ['inputs', 'transaction-filters'])
  test(`the keyboard comes up with the focus, and goes without it: ${gallery}`, async () => {
    const { page, close } = await host.openDesk(`/gallery?page=${gallery}&keyboard=on`);
    await page.setViewportSize({ width: 360, height: 640 });
    const done = page.getByRole('button', { name: 'Done' });
    await page.getByRole('textbox').first().click();
    await done.click();
    await done.waitFor({ state: 'hidden' });
    await close();
  });

test('arcs turn pale beside the one that is chosen', async () => {
  const { page, close } = await host.openDesk('/gallery?page=rings');
  const arc = page.locator('svg').first().locator('circle[stroke-dasharray]').first();
  const showsOthersIn = (count) =>
    page.waitForFunction((wanted) => {
      const [, ...others] = document.querySelector('svg').querySelectorAll('circle[stroke-dasharray]');
      return new Set(others.map((other) => getComputedStyle(other).stroke)).size === wanted;
    }, count);
  await arc.waitFor({ state: 'attached' });
  await showsOthersIn(3);
  await arc.dispatchEvent('click');
  await showsOthersIn(1);
  await close();
});
