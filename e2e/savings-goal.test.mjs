import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost, write } from './host.mjs';

const host = withHost();

for (const [company, create, withoutDate, toGoal] of [
  ['TVQ', 'Create', 'Confirm without date', 'Go to goal'],
  ['QX', 'New', 'Skip', 'Add later'],
])
  test(`a new goal gets money and gives some back, and every balance is the service’s: ${company}`, async () => {
    const path = `/?flow=R154&alias=undecided-${crypto.randomUUID()}&company=${company}&language=EN`;
    const { phone, press, answerOf, close } = await host.openDesk(path);
    const fillAmount = async (amount) => {
      await phone.getByRole('textbox').fill(write(amount));
      await press('Continue');
    };
    /** Confirms a transfer; answers what it leaves in the goal. */
    const confirm = async () => {
      await press('Confirm');
      const answer = answerOf('ExecuteTransfer');
      await phone.getByRole('dialog', { name: 'Biometrics' }).getByRole('button', { name: 'Confirm' }).click();
      const { creditTransactionHistory, debitTransactionHistory } = await answer;
      return (creditTransactionHistory ?? debitTransactionHistory).vaultBalanceAfterTransaction;
    };
    const showsBalance = (amount) => phone.getByRole('img', { name: `Balance: ${write(amount)}` }).waitFor();

    await press(create);
    await press('Education');
    await press('Course');
    await press('Continue');
    await fillAmount(900);
    await press(withoutDate);
    await press(toGoal);

    await press('Add money');
    await fillAmount(120.35);
    await showsBalance(await confirm());

    await press('Withdraw money');
    await fillAmount(20.35);
    await press('Continue'); // to the account that is offered
    const left = await confirm();
    assert.equal(left, 100);
    await press('Ok');
    await showsBalance(left);

    const dashboard = answerOf('GetDashboard');
    await press('Back');
    const { vaults, balance } = await dashboard;
    const goal = vaults.find(({ customName }) => customName === 'Course');
    assert.equal(goal.balance, left);
    await phone.getByRole('button', { name: `Course ${write(left)}` }).waitFor();
    await phone.getByRole('button', { name: write(balance) }).waitFor();
    await close();
  });
