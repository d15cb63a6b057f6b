import assert from 'node:assert/strict';
import { test } from 'node:test';
import { behave, withHost } from './host.mjs';

const host = withHost();
/** The service remembers customers; each run has its own. */
const run = Date.now();

for (const company of ['TVQ', 'QX']) {
  test(`a transaction moves to the next cycle: ${company}`, async () => {
    const { phone, close } = await host.openDesk(`/?alias=moved-${company}-${run}&company=${company}&language=EN`);
    const actions = phone.getByRole('button', { name: 'More options: ', disabled: false }).first();
    const name = (await actions.getAttribute('aria-label')).replace('More options: ', '');
    await actions.click();
    await phone.getByText('Change cycle').click();
    await phone.getByText(name).last().waitFor();
    await phone.getByRole('radio').first().click();
    await phone.getByText('once the next cycle starts').waitFor();
    await phone.getByRole('button', { name: 'Confirm' }).click();
    await phone.getByText('Transaction moved to another cycle').waitFor();
    await close();
  });

  test(`the last cycle's last transactions move to the current one, unless that fails: ${company}`, async () => {
    const alias = `weekend-${company}-${run}`;
    await behave(alias, 'UpdateTransactionsCycle', 'failing-later');
    const { phone, close } = await host.openDesk(`/?alias=${alias}&company=${company}&language=EN`);
    await phone.getByRole('button', { name: 'See transactions' }).click();
    const all = phone.getByRole('checkbox', { name: 'Select all' });
    await all.click();
    const move = phone.getByRole('button', { name: 'Move to ' });
    await move.click();
    await phone.getByText("We couldn't move the transactions").waitFor();
    await phone.getByRole('button', { name: 'Ok' }).click();
    assert.equal(await all.isChecked(), true);

    await behave(alias, 'UpdateTransactionsCycle', 'normal');
    await move.click();
    await phone.getByText('transactions moved to the new cycle').waitFor();
    await close();
  });
}
