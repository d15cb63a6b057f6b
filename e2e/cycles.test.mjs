import assert from 'node:assert/strict';
import { test } from 'node:test';
import { address, behave, withHost, write } from './host.mjs';

const host = withHost();
/** The service remembers customers; each run has its own. */
const run = Date.now();

/** The dashboard, with what the service has told it last. */
const openDashboard = async (alias, company = 'TVQ') => {
  const desk = await host.openDesk('/?flow=R100000');
  const { page, phone, answerOf } = desk;
  const reloaded = async () => (await answerOf('GetDmm')).payload;
  const loading = reloaded();
  await page.goto(`${address}/?alias=${alias}&company=${company}&language=EN`);
  const dashboard = await loading;
  const showsCycle = async ({ cyclesAggregates }, cycleId) => {
    const { incomeAmount, spentAmount } = cyclesAggregates.cyclesAggregate.find((cycle) => cycle.cycleId === cycleId);
    await phone.getByText(write(incomeAmount)).first().waitFor();
    await phone.getByText(write(spentAmount)).first().waitFor();
  };
  return { ...desk, dashboard, reloaded, showsCycle };
};
const openAccounts = async (phone) => {
  await phone.getByRole('button', { name: 'More options', exact: true }).click();
  await phone.getByRole('button', { name: 'Accounts', exact: true }).click();
};

for (const company of ['TVQ', 'QX'])
  test(`the dashboard shows another cycle, and some accounts only: ${company}`, async () => {
    const alias = `cycles-${company}-${run}`;
    const { phone, dashboard, reloaded, showsCycle, close } = await openDashboard(alias, company);
    const { currentCycle, previousCycles } = dashboard.contextCycles;
    const chooseCycle = async (position) => {
      await phone.getByRole('button', { name: 'Choose the cycle' }).click();
      await phone.getByRole('dialog').getByRole('radio').nth(position).click();
    };
    await chooseCycle(2);
    await showsCycle(dashboard, previousCycles[1].cycleId);
    await chooseCycle(0);
    await showsCycle(dashboard, currentCycle.cycleId);

    await phone.getByRole('link', { name: '5 accounts' }).click();
    await phone.getByRole('checkbox', { name: 'Conta Casa' }).click();
    const filtered = reloaded();
    await phone.getByRole('button', { name: 'Apply' }).click();
    await showsCycle(await filtered, currentCycle.cycleId);
    await phone.getByRole('link', { name: '4 accounts' }).click();
    assert.equal(await phone.getByRole('checkbox', { name: 'Conta Casa' }).isChecked(), false);

    await behave(alias, 'GetDmm', 'failing');
    await phone.getByRole('checkbox', { name: 'Conta Ordenado' }).click();
    await phone.getByRole('button', { name: 'Apply' }).click();
    await phone.getByText("We couldn't load the figures").waitFor();
    await phone.getByRole('button', { name: 'Try again' }).waitFor();
    await behave(alias, 'GetDmm', 'normal');
    await phone.getByText('Spent', { exact: true }).waitFor(); // it tries again by itself, too
    await close();
  });

test('another payday gives other cycles, unless it is refused', async () => {
  const alias = `payday-${run}`;
  await behave(alias, 'SetPayday', 'failing-later');
  const { phone, close } = await openDashboard(alias);
  await phone.getByRole('button', { name: 'Choose the cycle' }).click();
  await phone.getByRole('link', { name: 'Change day' }).click();
  await phone.getByRole('button', { name: '10', exact: true }).click();
  await phone.getByRole('button', { name: 'Back' }).click();
  await phone.getByRole('button', { name: 'Keep editing' }).click();

  const define = async () => {
    await phone.getByRole('button', { name: 'Set day' }).click();
    await phone.getByRole('button', { name: 'In my whole history' }).click();
  };
  await define();
  await phone.getByText("We couldn't change the analysis start day").waitFor();
  await phone.getByRole('button', { name: 'Ok' }).click();
  await behave(alias, 'SetPayday', 'normal');
  await define();
  await phone.getByText('Analysis start day updated').waitFor();
  await phone.getByRole('button', { name: 'Choose the cycle' }).click();
  await phone.getByText('Starts on day 10').waitFor();
  await close();
});

test('a consent is renewed in the bank’s app, and the chosen accounts are analysed', async () => {
  const { phone, close } = await openDashboard(`expired-${run}`);
  await openAccounts(phone);
  await phone.getByRole('button', { name: 'Renew consent' }).click();
  await phone.getByRole('region', { name: 'Renew the consent' }).getByRole('button', { name: 'Back' }).click();
  await phone.getByText('Consent renewed').waitFor();

  await phone.getByRole('checkbox', { name: 'Conta Casa' }).click();
  await phone.getByRole('button', { name: 'Save' }).click();
  await phone.getByRole('button', { name: 'From this cycle on' }).click();
  await phone.getByText('Accounts updated').waitFor();
  await phone.getByRole('link', { name: '3 accounts' }).waitFor(); // its card went with it
  await close();
});
