import { test } from 'node:test';
import { withHost, write } from './host.mjs';

const host = withHost();

for (const company of ['TVQ', 'QX'])
  test(`the assistant answers, makes a withdrawal once it is confirmed, and its history has both: ${company}`, async () => {
    const path = `/?flow=R139&alias=assistant-${crypto.randomUUID()}&company=${company}&language=EN`;
    const { phone, press, answerOf, close } = await host.openDesk(path);
    const say = async (text) => {
      await phone.getByRole('textbox', { name: 'Escreva a sua mensagem' }).fill(text);
      await press('Enviar');
    };
    const answer = answerOf('ProcessMessage');
    await say('What’s my balance?');
    const { accounts } = (await answer).messages.find(({ component }) => component.seeBalance).component.seeBalance;
    await phone.getByText(write(accounts[0].disponibleBalanceDecimal)).waitFor();

    await say('cash');
    await phone.getByText('How much do you need?').waitFor();
    await say('40');
    await press('Choose this one');
    const sms = phone.getByRole('button', { name: 'Your authorization code' });
    const [code] = /\d+/.exec(await sms.textContent());
    await sms.click();
    await phone.getByRole('textbox', { name: /authorization code/i }).pressSequentially(code);
    await press('Confirm');
    const confirmation = /Use code 482 117 at any cash machine/;
    await phone.getByText(confirmation).waitFor();

    await press('More options');
    await press('Histórico');
    const history = phone.getByRole('dialog').filter({ hasText: 'Últimos 30 dias' });
    await history.getByText(confirmation).waitFor();
    await history.getByText('What’s my balance?').first().waitFor();
    await close();
  });
