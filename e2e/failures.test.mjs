import assert from 'node:assert/strict';
import { test } from 'node:test';
import { behave, withHost } from './host.mjs';

const host = withHost();

test('a failing service ends in one log entry and in the error modal, whose button leaves the module', async () => {
  await behave('failing', 'GetDmm', 'failing');
  const { page, phone, close } = await host.openDesk('/?alias=failing&flow=R100000');
  const shipping = page.waitForRequest((request) => request.url().endsWith('/WriteApplicationalLogging'));
  await page.getByRole('combobox', { name: 'Flow' }).selectOption('Finance manager');
  const shipped = await shipping;
  const { data } = shipped.postDataJSON();
  assert.equal(JSON.stringify(data).match(/"operationName"/g).length, 1);
  assert.doesNotMatch(shipped.postData(), /token-of|session-of|Ocp-Apim/);
  await phone.getByRole('button', { name: 'Ok' }).click();
  await page.getByLabel('Asked of the host').getByText('Accounts (R50)').waitFor();
  await close();
});

test('the loader covers a slow start', async () => {
  await behave('slow', 'Init', 'slow');
  const { phone, close } = await host.openDesk('/?alias=slow&flow=R154');
  const loader = phone.getByRole('progressbar', { name: 'A carregar' });
  await loader.waitFor();
  await loader.waitFor({ state: 'detached', timeout: 10_000 });
  await close();
});
