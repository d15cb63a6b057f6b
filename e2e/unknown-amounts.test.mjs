import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();
const UNREADABLE = '12,50';
const open = (flow, changes) => host.openDesk(`/?flow=${flow}&company=TVQ&language=EN&alias=usual-${crypto.randomUUID()}`, { changes });

test('what was spent, unless it can be read, is no zero, and its categories stay in the chart', async () => {
  const { phone, close } = await open('R153', {
    GetDmm: ({ payload }) => {
      for (const cycle of payload.cyclesAggregates.cyclesAggregate)
        Object.assign(cycle, { incomeAmount: 1985.4, spentAmount: UNREADABLE, upcomingAmount: {} });
    },
  });
  await phone.getByLabel('Unknown amount €').first().waitFor();
  await phone.getByRole('img', { name: /^Expenses: .+ \d+%/ }).waitFor();
  assert.equal(await phone.getByLabel(/^0,00/).count(), 0);
  await close();
});

test('money can be put into a goal, though nobody knows what the account has', async () => {
  const { phone, press, close } = await open('R154', {
    GetDashboard: (data) => Object.assign(data, { unseenCompletedGoalsVaultIds: [] }),
    InitTransferContext: ({ accounts }) => {
      for (const account of accounts) Object.assign(account, { availableBalance: UNREADABLE, balance: UNREADABLE });
    },
  });
  await phone
    .getByRole('button', { name: /Férias nos Açores/ })
    .first()
    .click();
  await press('Add money');
  await phone.getByRole('textbox').fill('50');
  assert.equal(await phone.getByText('Insufficient funds').count(), 0);
  await press('Continue');
  await phone.getByText('You will transfer').waitFor();
  await close();
});

test('the assistant tells a balance that can’t be read as unknown', async () => {
  const { phone, press, close } = await open('R139', {
    ProcessMessage: ({ messages }) => {
      for (const { component } of messages) {
        for (const account of component?.seeBalance?.accounts ?? [])
          Object.assign(account, { disponibleBalanceDecimal: {}, disponibleBalance: {} });
      }
    },
  });
  await phone.getByRole('textbox', { name: 'Escreva a sua mensagem' }).fill('What’s my balance?');
  await press('Enviar');
  await phone.getByLabel('Unknown amount EUR').first().waitFor();
  await close();
});
