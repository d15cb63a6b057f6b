import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

test('the bridge page shows what the host answers, and what it saved survives a reload', async () => {
  const { page, phone, close } = await host.openDesk('/?flow=R100000');
  const run = async (name) => {
    await phone.getByRole('button', { name, exact: true }).click();
    const answer = phone.getByRole('alertdialog');
    const text = await answer.innerText();
    await answer.getByRole('button', { name: 'OK' }).click();
    return text;
  };
  assert.match(await run('save (persistent)'), /true/);
  await page.reload();
  assert.match(await run('load (persistent)'), /test-value-persistent/);
  assert.doesNotMatch(await run('getSessionId'), /session-of/);
  await close();
});

for (const [address, title] of [
  ['/?session=none', 'Ups... parece que a ligação está a falhar'],
  ['/?session=none&company=QX&language=EN', 'Oops... your connection seems to be down'],
  ['/?session=none&flow=R154', 'Ups... algo correu mal!'],
])
  test(`a launch without session says so: ${address}`, async () => {
    const { phone, close } = await host.openDesk(address);
    await phone.getByText(title).waitFor();
    await close();
  });

test("what the customer's state keeps is read back, without the session's secrets", async () => {
  const { page, phone, close } = await host.openDesk('/?flow=R100000');
  await phone.getByText('Native Module Tests').waitFor();
  const stored = () => page.evaluate(() => Object.values(localStorage).join());
  await page.waitForFunction(() => Object.values(localStorage).join().includes('customer1'));
  assert.doesNotMatch(await stored(), /token-of|session-of/);
  await page.reload();
  await phone.getByText('Native Module Tests').waitFor();
  assert.match(await stored(), /customer1/);
  await close();
});

test('a part of the flow that is about one transaction opens with one', async () => {
  const { page, close } = await host.openDesk('/?flow=R271');
  const reply = await page.waitForResponse((response) => response.url().endsWith('/GetUserTransactionsById'));
  const { data } = await reply.json();
  assert.equal(data.payload.transactions.length, 1);
  await close();
});

test("the phone's back button leaves the bank's screen, then the module", async () => {
  const { page, phone, close } = await host.openDesk('/?flow=R100000');
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await phone.getByRole('button', { name: 'goToTransactionAsync' }).click();
  await phone.getByRole('region', { name: 'Transaction' }).waitFor();
  await back.click();
  await phone.getByRole('region', { name: 'Transaction' }).waitFor({ state: 'detached' });
  await back.click();
  await phone.getByRole('region', { name: 'The module is closed' }).waitFor();
  assert.equal(await phone.getByText('Native Module Tests').count(), 0);
  await close();
});
