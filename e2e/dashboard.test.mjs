import assert from 'node:assert/strict';
import { test } from 'node:test';
import { address, behave, withHost, write } from './host.mjs';

const host = withHost();

const BRANDS = {
  TVQ: { income: 'Receitas', noIncome: 'Sem receitas', expenses: 'Despesas', widget: 'Maiores gastos', move: 'Mover', language: 'PT' },
  QX: { income: 'Income', noIncome: 'No income', expenses: 'Expenses', widget: 'Spending Top', move: 'Move', language: 'EN' },
};

/** Picks a card up and drops it where another is. */
const drag = async (page, card, target) => {
  const [from, to] = [await card.boundingBox(), await target.boundingBox()];
  await page.mouse.move(from.x + 20, from.y + 10);
  await page.mouse.down();
  await page.waitForTimeout(800);
  await page.mouse.move(to.x + 20, to.y + 10, { steps: 10 });
  await page.waitForTimeout(300);
  await page.mouse.up();
};

for (const [company, { income, noIncome, expenses, widget, move, language }] of Object.entries(BRANDS))
  test(`the dashboard shows the customer's money and keeps the order of its widgets: ${company}`, async () => {
    const { page, phone, answerOf, close } = await host.openDesk('/?flow=R100000');
    const operations = ['GetDmm', 'GetBudget', 'GetSubscriptions', 'GetWidgetPerformance'];
    const answers = Promise.all(operations.map(async (operation) => (await answerOf(operation)).payload));
    await page.goto(`${address}/?alias=dashboard-${company}&company=${company}&language=${language}`);
    const [{ contextCycles, cyclesAggregates }, { budgets }, { subscriptions }, { differenceAmount }] = await answers;
    const ofCycle = ({ cycleId }) => cycleId === contextCycles.currentCycle.cycleId;
    const { incomeAmount, spentAmount, upcomingAmount } = cyclesAggregates.cyclesAggregate.find(ofCycle);
    const { generalBudget } = budgets.find(ofCycle);
    const left = generalBudget - spentAmount;
    const budgetStatus = left > 0 ? Math.max(left - upcomingAmount, 0) : -left;
    const amounts = [incomeAmount, spentAmount, generalBudget, budgetStatus, Math.abs(differenceAmount)];
    for (const amount of [...amounts, subscriptions[0].amount]) await phone.getByText(write(amount)).first().waitFor();

    await phone.getByRole('img', { name: new RegExp(`^${expenses}: .+ \\d+%`) }).waitFor();
    await phone.getByRole('tab', { name: income }).click();
    const incomeChart = phone.getByRole('img', { name: new RegExp(`^${income}: .+ \\d+%`) });
    await (incomeAmount > 0 ? incomeChart : phone.getByText(noIncome)).waitFor();

    const card = phone.getByText(widget);
    const column = async () => Math.round((await card.boundingBox()).x);
    const before = await column();
    const saved = page.waitForResponse((response) => response.url().endsWith('/UpdateUserWidgets'));
    await drag(page, card, phone.getByRole('slider', { name: move }).first()); // the invitation's
    await saved;
    await page.reload();
    await card.waitFor();
    assert.notEqual(await column(), before);
    await close();
  });

const WIDGETS = [
  'GetBudget',
  'GetSubscriptions',
  'GetUpcommingPayments',
  'GetWidgetPerformance',
  'GetUncategorizedTransactionsByCycle',
  'GetBanWidgetOperation',
];

for (const company of Object.keys(BRANDS))
  test(`each widget whose service fails offers to try again: ${company}`, async () => {
    const alias = `dashboard-failing-${company}`;
    for (const operation of WIDGETS) await behave(alias, operation, 'failing');
    const { phone, close } = await host.openDesk(`/?alias=${alias}&company=${company}&language=PT`);
    const retries = phone.getByRole('button', { name: 'Tentar novamente' });
    await retries.nth(WIDGETS.length - 1).waitFor();
    for (const operation of WIDGETS) await behave(alias, operation, 'normal');
    await retries.evaluateAll((buttons) => buttons.forEach((button) => button.click())); // each once: it goes a moment later
    await retries.first().waitFor({ state: 'detached' });
    await phone.getByText('Ginásio Fôlego').waitFor();
    await close();
  });

for (const company of Object.keys(BRANDS))
  test(`customers without a dashboard, or without widgets, are told so: ${company}`, async () => {
    const told = { locked: 'As contas que analisava já não estão disponíveis', nowidgets: 'Escolha o que quer ver aqui' };
    for (const [customer, text] of Object.entries(told)) {
      const { phone, close } = await host.openDesk(`/?alias=${customer}-${company}&company=${company}&language=PT`);
      await phone.getByText(text).waitFor();
      await close();
    }
  });

for (const company of Object.keys(BRANDS))
  test(`private amounts are hidden, but for subscriptions and categories, and shown for a while only: ${company}`, async () => {
    const { phone, close } = await host.openDesk(`/?alias=dashboard-private-${company}&company=${company}&language=PT&private=true`);
    const hidden = phone.getByRole('img', { name: 'Valor oculto' }).first();
    await hidden.waitFor();
    await phone.getByRole('button', { name: 'Mostrar' }).click();
    await hidden.waitFor({ state: 'detached' });
    await hidden.waitFor({ timeout: 7000 });

    const amounts = phone.getByText(/\d,\d\d/);
    await phone.getByText('Ginásio Fôlego').waitFor();
    assert.equal(await amounts.count(), 3);
    await phone.getByText('Gastou').click();
    await phone
      .getByText(/\d (€|EUR)\/mês/)
      .first()
      .waitFor();
    await hidden.waitFor();
    await close();
  });
