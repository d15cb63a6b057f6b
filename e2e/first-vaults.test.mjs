import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

/** The scripts that read documents find no more than an iPhone of iOS 17.3 has. */
const beOlderPhone = () => {
  const LATER = 'delete Promise.withResolvers; delete ArrayBuffer.prototype.transferToFixedLength;';
  const WholeBlob = globalThis.Blob;
  globalThis.Blob = function Blob(parts, options) {
    return new WholeBlob(options?.type === 'text/javascript' ? [LATER, ...parts] : parts, options);
  };
};

for (const { company, script } of [{ company: 'TVQ' }, { company: 'QX', script: beOlderPhone }])
  test(`a new customer accepts the terms and comes to their vaults: ${company}`, async () => {
    const path = `/?flow=R154&alias=new-${crypto.randomUUID()}&company=${company}&language=EN`;
    const { phone, press, close } = await host.openDesk(path, { script });
    await phone.getByText('Skip').click();
    await press('Continue');
    await press('Continue'); // with the account that is offered
    await phone.getByText(/got it/i).click();
    const terms = phone.frameLocator('iframe').locator('html');
    await terms.getByText(/./).first().waitFor();
    await terms.evaluate((text) => text.scrollTo(0, text.scrollHeight));
    await phone.getByRole('button', { name: /continue$/i }).click();
    const sms = phone.getByRole('button', { name: 'Your authorization code' });
    const [code] = /\d+/.exec(await sms.textContent());
    await phone.getByRole('textbox').pressSequentially(code);
    await press('Confirm');
    await phone.getByRole('button', { name: /^Mealheiro/ }).waitFor();
    await close();
  });
