import { test } from 'node:test';
import { behave, withHost, write } from './host.mjs';

const host = withHost();
/** The service remembers customers; each run has its own. */
const run = Date.now();

const openModule = async (alias, company) => {
  const desk = await host.openDesk(`/?alias=${alias}&company=${company}&language=EN`);
  const { press } = desk;
  const chooseAccount = async () => {
    await press('Start');
    await desk.phone.getByRole('checkbox', { name: 'Conta Casa' }).click();
    await press('Continue');
  };
  /** The dashboard, with the figures that the service tells, after a look at the tour. */
  const arrive = async () => {
    const isDashboard = async (response) =>
      response.url().endsWith('/GetDmm') && (await response.json()).data.payload.action === 'DASHBOARD';
    const answer = await desk.page.waitForResponse(isDashboard);
    const { cyclesAggregate } = (await answer.json()).data.payload.cyclesAggregates;
    await press('Close');
    await desk.phone.getByText(write(cyclesAggregate[0].spentAmount)).first().waitFor();
  };
  return { ...desk, chooseAccount, arrive };
};

for (const company of ['TVQ', 'QX'])
  test(`a new customer comes from the first page to the dashboard: ${company}`, async () => {
    const { phone, press, chooseAccount, arrive, close } = await openModule(`new-${company}-${run}`, company);
    if (company === 'TVQ') {
      await phone.getByText('See where your money goes').waitFor();
      await press('Forward');
      await phone.getByText("Know what's left to pay this month").waitFor();
      await phone.getByRole('link', { name: 'Skip' }).click();
    }
    await chooseAccount();
    await phone.getByText('you get paid on day 25').waitFor();
    await press('1');
    const arrived = arrive();
    await press('Confirm');
    await arrived;
    await close();
  });

test('who comes back before the dashboard is ready waits for it', async () => {
  const { phone, arrive, close } = await openModule(`preparing-${run}`, 'TVQ');
  const arrived = arrive();
  await phone.getByText("We're still preparing your analysis").waitFor();
  await arrived;
  await close();
});

test('a customer without accounts opens one in the bank’s app, and the setup goes on', async () => {
  const { phone, press, close } = await openModule(`accountless-${run}`, 'TVQ');
  await press('Back'); // there is no page before this one
  await phone.getByRole('region', { name: 'Accounts' }).getByRole('button', { name: 'Back' }).click();
  await press('Open account');
  await phone.getByRole('region', { name: 'Open an account' }).getByRole('button', { name: 'Back' }).click();
  await phone.getByText('See where your money goes').waitFor();
  await close();
});

test('a setup that fails at once or later can be sent again', async () => {
  const alias = `new-failing-${run}`;
  const { phone, press, chooseAccount, arrive, close } = await openModule(alias, 'QX');
  const failure = phone.getByText('Connection not available or possible');
  await chooseAccount();
  for (const behaviour of ['failing', 'failing-later']) {
    await behave(alias, 'CreateContext', behaviour);
    await press('Confirm');
    await failure.waitFor();
    await press('Ok');
    await failure.waitFor({ state: 'detached' });
  }
  await behave(alias, 'CreateContext', 'normal');
  const arrived = arrive();
  await press('Confirm');
  await arrived;
  await close();
});
