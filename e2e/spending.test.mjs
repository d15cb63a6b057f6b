import assert from 'node:assert/strict';
import { test } from 'node:test';
import { maxBy } from 'es-toolkit';
import { address, behave, withHost, write } from './host.mjs';

const host = withHost();

/** The dashboard of a customer who starts like this one, with what the service has told first. */
const openDashboard = async (start, company) => {
  const desk = await host.openDesk('/?flow=R100000');
  const operations = ['GetDmm', 'GetAggregatesPaginated', 'GetUncategorizedTransactionsByCycle'];
  const answers = Promise.all(operations.map((operation) => desk.answerOf(operation)));
  const alias = `${start}-${crypto.randomUUID()}`;
  await desk.page.goto(`${address}/?alias=${alias}&company=${company}&language=EN`);
  const [{ payload }, { aggregatesOutputDtos }, { payload: uncategorised }] = await answers;
  const cycles = payload.cyclesAggregates.cyclesAggregate;
  const { days } = aggregatesOutputDtos[1].dayAggregatesDto;
  const shows = (text) => desk.phone.getByText(text).filter({ visible: true }).first().waitFor();
  return { ...desk, alias, cycles, days, uncategorised: uncategorised.categorizationLevelResponse, shows };
};

const amountOf = ({ categories }, wanted) => categories.find(({ name }) => name === wanted)?.spentAmount ?? 0;

for (const company of ['TVQ', 'QX'])
  test(`spending is followed from the dashboard to a day and a category, and back: ${company}`, async () => {
    const { phone, press, cycles, days, shows, close } = await openDashboard('usual', company);
    const [, cycle] = cycles; // the current one may have begun today
    await press('Choose the cycle');
    await phone.getByRole('dialog').getByRole('radio').nth(1).click();
    await phone.getByRole('button', { name: `Spent ${write(cycle.spentAmount)}` }).click();

    const day = maxBy(days, (each) => amountOf(each, 'Supermarket'));
    const date = new Date(day.date).toLocaleDateString('en-GB', { day: 'numeric', month: 'long', timeZone: 'UTC' });
    await phone.getByRole('button', { name: `${date}, ${write(day.spentAmount)}` }).click();
    await shows('SPENT ON');
    const category = phone.getByRole('button', { name: /^Supermarket / });
    await category.getByText(write(amountOf(day, 'Supermarket'))).waitFor();
    await category.click();
    await shows(write(amountOf(cycle, 'Supermarket')));

    await press('Back');
    await shows(write(cycle.spentAmount));
    await press('Back');
    await phone.getByRole('button', { name: 'Choose the cycle' }).waitFor();
    await close();
  });

for (const company of ['TVQ', 'QX'])
  test(`each transaction without a category gets its own: ${company}`, async () => {
    const { phone, press, uncategorised, shows, close } = await openDashboard('usual', company);
    const categories = ['Shopping', 'Leisure', 'Health'];
    const cycle = uncategorised.findIndex(({ count }) => count >= categories.length);
    await press('Choose the cycle');
    await phone.getByRole('dialog').getByRole('radio').nth(cycle).click();
    await phone.getByRole('button', { name: /^Spent / }).click();
    await phone.getByRole('button', { name: /^Uncategorised / }).click();
    for (const [index, category] of categories.entries()) {
      await shows(`${index + 1} of `);
      await phone.getByRole('checkbox', { name: category, exact: true }).click();
      await press('Only for this one');
    }
    await close();
  });

test('a budget is made, changed though the answer is lost, and deleted', async () => {
  const { phone, press, alias, cycles, answerOf, shows, close } = await openDashboard('unbudgeted', 'TVQ');
  const [{ spentAmount, upcomingAmount }] = cycles;
  const amount = phone.getByRole('textbox', { name: 'How much do you want to spend per cycle?' });
  /** What the service has once the change is carried out, as the page shows it. */
  const showsBudget = async (answer) => {
    const { generalBudget } = (await answer).payload.currentBudget;
    await shows(write(generalBudget));
    await shows(write(generalBudget - spentAmount - upcomingAmount));
    return generalBudget;
  };

  await press('Create budget');
  await phone.getByRole('button', { name: 'Overall' }).click();
  await amount.fill('9000');
  const made = answerOf('GetBudget');
  await press('Create budget');
  assert.equal(await showsBudget(made), 9000);

  await press('Edit budget');
  await amount.fill('9500,50');
  await press('Confirm');
  await behave(alias, 'UpdateBudget', 'losing');
  const changed = answerOf('GetBudget');
  await press('From this cycle on');
  assert.equal(await showsBudget(changed), 9500.5);
  await press('Back');
  await phone.getByRole('button', { name: 'Choose the cycle' }).waitFor();
  await shows(write(9500.5 - spentAmount - upcomingAmount));
  await phone.getByText('You can still spend').click();

  await press('More options');
  await press('Delete budget');
  await press('This cycle only');
  await shows('Budget deleted');
  await phone.getByRole('button', { name: 'Create budget' }).waitFor();
  await close();
});
