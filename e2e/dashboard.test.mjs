import assert from 'node:assert/strict';
import { test } from 'node:test';
import { address, withHost } from './host.mjs';

const host = withHost();
const behave = (alias, operation, behaviour) =>
  fetch(`${address}/api/behaviour`, { method: 'POST', body: JSON.stringify({ alias, operation, behaviour }) });

const BRANDS = {
  TVQ: { income: 'Receitas', expenses: 'Despesas', widget: 'Maiores gastos', move: 'Mover', language: 'PT' },
  QX: { income: 'Income', expenses: 'Expenses', widget: 'Spending Top', move: 'Move', language: 'EN' },
};
const write = (amount) => amount.toLocaleString('pt-BR', { minimumFractionDigits: 2 });

for (const [company, { income, expenses, widget, move, language }] of Object.entries(BRANDS))
  test(`the dashboard shows the customer's money and keeps the order of its widgets: ${company}`, async () => {
    const { page, phone, errors, close } = await host.openDesk('/?flow=R100000');
    const answered = page.waitForResponse((response) => response.url().endsWith('/GetDmm'));
    await page.goto(`${address}/?alias=dashboard-${company}&company=${company}&language=${language}`);
    const { data } = await (await answered).json();
    const { contextCycles, cyclesAggregates } = data.payload;
    const cycle = cyclesAggregates.cyclesAggregate.find(({ cycleId }) => cycleId === contextCycles.currentCycle.cycleId);
    await phone.getByText(write(cycle.incomeAmount)).waitFor();
    await phone.getByText(write(cycle.spentAmount)).waitFor();

    await phone.getByRole('img', { name: new RegExp(`^${expenses}: .+ \\d+%`) }).waitFor();
    await phone.getByRole('tab', { name: income }).click();
    await phone.getByRole('img', { name: new RegExp(`^${income}: .+ \\d+%`) }).waitFor();

    const card = phone.getByText(widget);
    const column = async () => Math.round((await card.boundingBox()).x);
    const before = await column();
    const saved = page.waitForResponse((response) => response.url().endsWith('/UpdateUserWidgets'));
    await phone.getByRole('slider', { name: move }).nth(1).press('ArrowDown');
    await saved;
    await page.reload();
    await card.waitFor();
    assert.notEqual(await column(), before);
    assert.deepEqual(errors, []);
    await close();
  });

const WIDGETS = [
  'GetSubscriptions',
  'GetUpcommingPayments',
  'GetWidgetPerformance',
  'GetUncategorizedTransactionsByCycle',
  'GetBanWidgetOperation',
];

test('each widget whose service fails offers to try again', async () => {
  const alias = 'dashboard-failing';
  for (const operation of WIDGETS) await behave(alias, operation, 'failing');
  const { phone, close } = await host.openDesk(`/?alias=${alias}`);
  const retries = phone.getByRole('button', { name: 'Tentar novamente' });
  await retries.nth(WIDGETS.length - 1).waitFor();
  for (const operation of WIDGETS) await behave(alias, operation, 'normal');
  while ((await retries.count()) > 0) await retries.first().click();
  await phone.getByText('Ginásio Fôlego').waitFor();
  await close();
});

test('private amounts are shown for a while only', async () => {
  const { phone, close } = await host.openDesk('/?alias=dashboard-private&private=true');
  const hidden = phone.getByRole('img', { name: 'Valor oculto' }).first();
  await hidden.waitFor();
  await phone.getByRole('button', { name: 'Mostrar' }).click();
  await hidden.waitFor({ state: 'detached' });
  await hidden.waitFor({ timeout: 7000 });
  await close();
});
