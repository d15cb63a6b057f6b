import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost, write } from './host.mjs';

const host = withHost();
const BRANDS = ['TVQ', 'QX'];

/** The page of all transactions, with the first of them, for a customer who starts like this one and has changed nothing yet. */
const openTransactions = async (start, company) => {
  const desk = await host.openDesk(`/?alias=${start}-${crypto.randomUUID()}&company=${company}&language=EN`);
  const { phone } = desk;
  const answerOf = async (...question) => (await desk.answerOf(...question)).payload;
  /** By their order among those that can be changed: a shop can be there twice. */
  const tick = (index) => phone.getByRole('checkbox', { disabled: false }).nth(index).click();
  const openMenu = (index) =>
    phone
      .getByRole('button', { name: /^More options: /, disabled: false })
      .nth(index)
      .click();
  const seeAll = phone.getByRole('link', { name: 'See all transactions' });
  await seeAll.waitFor();
  const answer = answerOf('SearchTransactions');
  await seeAll.click();
  const { transactions } = await answer;
  return { ...desk, transactions, answerOf, tick, openMenu, seeAll };
};

for (const company of BRANDS)
  test(`transactions are searched and filtered: ${company}`, async () => {
    const { phone, transactions, answerOf, press, close } = await openTransactions('usual', company);
    const shows = ({ description }) =>
      phone
        .getByRole('button', { name: `More options: ${description}` })
        .first()
        .waitFor();
    const search = phone.getByRole('textbox', { name: 'Search transactions' });
    const searched = answerOf('GetTransactionsStatistics', 'padaria');
    await search.pressSequentially('padaria');
    await phone.getByText(`${(await searched).globalStatistics.transactionCount} results`).waitFor();
    await search.fill('');
    await shows(transactions[0]);

    // By tag and account, and then by all that is known of what that finds.
    await press('Filter');
    await phone.getByRole('checkbox', { name: 'Leonor' }).click();
    await phone.getByRole('button', { name: '5 accounts' }).click();
    await phone.getByRole('checkbox', { name: 'Conta Casa' }).click();
    await press('Confirm');
    const tagged = answerOf('SearchTransactions', 'leonor');
    await press('Apply filters (2)');
    const [wanted] = (await tagged).transactions;
    await shows(wanted);

    await phone.getByRole('button', { name: 'Filter' }).click();
    await phone.getByRole('textbox', { name: 'Min.' }).fill(write(Math.abs(wanted.amount)));
    await phone.getByRole('textbox', { name: 'Max.' }).fill(write(Math.abs(wanted.amount)));
    await phone.getByRole('button', { name: 'Dates' }).click();
    const day = new Date(wanted.date).toLocaleDateString('en-GB', { day: 'numeric', month: 'long', timeZone: 'UTC' });
    await phone
      .getByRole('dialog')
      .getByRole('button', { name: new RegExp(`^${day}`) })
      .last()
      .click();
    await press('Confirm');
    await phone.getByRole('checkbox', { name: wanted.category.name, exact: true }).click();
    const filtered = answerOf('SearchTransactions');
    await phone.getByRole('button', { name: 'Apply filters' }).click();
    assert.deepEqual((await filtered).transactions, [wanted]);
    await phone.getByText('1 result').waitFor();

    await phone.getByRole('link', { name: 'Clear filters' }).click();
    await shows(transactions[0]);
    await close();
  });

for (const company of BRANDS)
  test(`several transactions are excluded, but one that the service leaves as it is: ${company}`, async () => {
    const { page, phone, press, tick, openMenu, seeAll, close } = await openTransactions('partial', company);
    await press('Select');
    await tick(0);
    await phone.getByText('transaction selected').waitFor();
    await page.keyboard.press('Escape'); // ends the selection with the page
    await seeAll.click();

    await press('Select');
    await tick(0);
    await tick(1);
    await phone.getByText('transactions selected').waitFor();
    await press('Exclude from analysis');
    await phone.getByText("One of the transactions wasn't excluded from analysis").waitFor();
    await openMenu(0);
    await phone.getByRole('button', { name: 'Exclude from analysis' }).waitFor();
    await page.keyboard.press('Escape');
    await openMenu(1);
    await phone.getByRole('button', { name: 'Include in analysis' }).waitFor();
    await close();
  });

for (const company of BRANDS)
  test(`a transaction moves to another cycle: ${company}`, async () => {
    const { phone, press, openMenu, close } = await openTransactions('usual', company);
    await openMenu(0);
    await press('Change cycle');
    await phone.getByRole('radio').nth(1).click();
    await press('Confirm');
    await phone.getByText('moved').waitFor();
    await close();
  });
