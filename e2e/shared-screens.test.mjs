import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

for (const theme of ['Aurelle', 'Solenne']) {
  test(`a double tap acts once: ${theme}`, async () => {
    const { phone, close } = await host.openDesk(`/gallery#page=buttons-and-headers&theme=${theme}&language=EN`);
    await phone.getByRole('button', { name: 'Continue' }).dblclick();
    await phone.getByRole('button', { name: 'Pressed 0 times' }).dblclick();
    await phone.getByRole('button', { name: 'Done' }).click();
    await phone.getByText('Transfers: 1').waitFor();
    await phone.getByRole('button', { name: 'Pressed 1 times' }).click();
    await phone.getByRole('button', { name: 'Pressed 2 times' }).waitFor();
    await close();
  });

  test(`a drawer travels with the keyboard: ${theme}`, async () => {
    const { page, phone, close } = await host.openDesk(`/gallery#page=bottom-drawers&theme=${theme}&language=EN&keyboard=on`);
    await phone.getByRole('button', { name: 'With an input' }).click();
    await phone.getByRole('textbox', { name: 'Name' }).click();
    const keyboard = phone.getByText('Done');
    await keyboard.waitFor();
    await page.waitForTimeout(600);
    const button = phone.getByRole('dialog').getByText('Close');
    const { y, height } = await button.boundingBox();
    assert.ok(y + height < (await keyboard.boundingBox()).y, 'its last button stands above the keyboard');
    await button.click();
    await phone.getByRole('button', { name: 'With an input (1)' }).waitFor();
    await close();
  });
}

for (const [name, opener] of [
  ['modals', 'Question'],
  ['bottom-drawers', 'A question'],
  ['feedback', 'Feedback'],
  ['bottom-sheet', 'Confirmation'],
  ['walkthrough', 'Start the tour'],
])
  test(`what a double tap opens stays, and keeps the focus: ${name}`, async () => {
    const { page, phone, close } = await host.openDesk(`/gallery#page=${name}&language=EN`);
    await phone.getByRole('button', { name: opener, exact: true }).dblclick({ delay: 30 });
    await page.waitForTimeout(800);
    for (let tabs = 0; tabs < 4; tabs++) {
      await phone.locator('[role=dialog]:focus, [role=dialog] :focus').waitFor({ timeout: 3000 });
      await page.keyboard.press('Tab');
    }
    await close();
  });

test('a comment is seen while it is written, also on a small phone', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=feedback&language=EN');
  await page.locator('iframe[title="Phone"]').evaluate((frame) => Object.assign(frame.style, { height: '420px' }));
  await phone.getByRole('button', { name: 'Feedback', exact: true }).click();
  await phone.getByRole('radio').first().click();
  const comment = phone.getByRole('dialog').getByRole('textbox');
  await comment.click();
  await page.waitForTimeout(800);
  assert.ok(await comment.evaluate((field) => field.getBoundingClientRect().top > 0));
  await close();
});

test('stories go on by themselves, but not under a screen reader', async () => {
  const address = '/gallery?page=stories&language=EN';
  const [seen, heard] = await Promise.all([host.openDesk(address), host.openDesk(`${address}&screenReader=on`)]);
  await heard.page.getByText('1 of 3').waitFor();
  await seen.page.getByText('2 of 3').waitFor();
  await heard.page.waitForTimeout(1000);
  await heard.page.getByText('1 of 3').waitFor({ timeout: 100 });
  await heard.page.getByRole('slider', { name: 'Page' }).press('ArrowRight');
  await heard.page.getByText('2 of 3').waitFor();
  await Promise.all([seen.close(), heard.close()]);
});

test('a document can be heard, and counts as read at its last line', async () => {
  const { phone, press, close } = await host.openDesk('/gallery#page=documents&language=EN');
  const lines = phone.frameLocator('iframe[title="Price list"]').getByText(/./);
  const accept = phone.getByRole('button', { name: 'Accept' });
  const readTo = async (line) => {
    await line.evaluate((element) => element.scrollIntoView({ block: 'end' }));
    await new Promise((resolve) => setTimeout(resolve, 300));
  };
  await lines.filter({ hasText: '1. Contas' }).first().waitFor();
  await readTo(lines.last()); // a page's header, which is written last
  assert.equal(await accept.count(), 0);
  await readTo(lines.nth(-2));
  await accept.waitFor();
  await new Promise((resolve) => setTimeout(resolve, 300));
  assert.ok(await lines.nth(-2).evaluate((line) => line.getBoundingClientRect().bottom <= innerHeight)); // the button has taken height
  await press('One page');
  await phone.getByText('Read until the end to continue').waitFor();
  await accept.waitFor();
  await close();
});

test('a document keeps its reader’s place when the phone is turned', async () => {
  const { phone, close } = await host.openDesk('/gallery#page=documents&language=EN');
  const view = phone.locator('iframe');
  const text = phone.frameLocator('iframe').locator('html');
  await phone.frameLocator('iframe').locator('canvas:not([width="0"])').first().waitFor();
  const read = (place) =>
    text.evaluate(async (html, to) => {
      const range = html.scrollHeight - html.clientHeight;
      if (to) html.scrollTop = range * to;
      await new Promise((resolve) => setTimeout(resolve, 300));
      return (html.scrollTop / range).toFixed(2);
    }, place);
  await read(0.5);
  for (const width of ['700px', '300px']) {
    await view.evaluate((frame, to) => Object.assign(frame.style, { width: to }), width);
    assert.equal(await read(), '0.50');
  }
  await close();
});
