import { test } from 'node:test';
import { behave, withHost } from './host.mjs';

const host = withHost();

const open = async (path) => {
  const desk = await host.openDesk(path);
  const { page } = desk;
  const openAbove = (flow) => page.getByLabel('Open above').selectOption(flow);
  const closeUpper = () => page.getByRole('button', { name: 'Close', exact: true }).click();
  return { ...desk, openAbove, closeUpper };
};

test('a transfer goes on while another screen covers it, and its own one tells how it ended', async () => {
  const alias = `usual-${crypto.randomUUID()}`;
  await behave(alias, 'ExecuteTransfer', 'slow');
  const { phone, press, page, openAbove, closeUpper, close } = await open(`/?flow=R167&alias=${alias}&language=EN`);
  await press('Add money');
  await phone.getByRole('textbox').fill('20,00');
  await press('Continue');
  await press('Confirm');
  const isSent = page.waitForRequest((request) => request.url().endsWith('/ExecuteTransfer'));
  await phone.getByRole('dialog', { name: 'Biometrics' }).getByRole('button', { name: 'Confirm' }).click();
  await isSent;
  await openAbove('Assistant');
  await phone.getByRole('textbox').waitFor();
  await closeUpper();
  await phone.getByText(/^Your earlier transfer of 20,00\s€ .* is done$/).waitFor();
  await press('Ok');
  await phone.getByRole('button', { name: 'Add money' }).waitFor();
  await close();
});

test('a code comes to the customer whose screen is the uppermost', async () => {
  const { page, phone, press, openAbove, close } = await open('/?flow=R100000&auth=none&language=EN');
  await phone.getByText('Native Module Tests').waitFor();
  await page.getByLabel('Customer above').fill(`usual-${crypto.randomUUID()}`);
  await openAbove('… one vault');
  await press('Add money');
  await phone.getByRole('textbox').fill('20,00');
  await press('Continue');
  await phone.getByRole('button', { name: 'Your authorization code' }).waitFor();
  await close();
});
