import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

test('the bridge page shows what the host answers, and what it saved survives a reload', async () => {
  const { page, phone, errors, close } = await host.openDesk('/?flow=R100000');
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
  assert.deepEqual(errors, []);
  await close();
});
