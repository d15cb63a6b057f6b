import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { render } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import { I18nextProvider } from 'react-i18next';
import { chatbotI18nTvq } from '#texts/chatbotI18nTvq.ts';
import { ChatOperationSummary } from './ChatOperationSummary.tsx';

const picture = jest.spyOn(NativeBridgeAccounts, 'getCardImageAsync').mockResolvedValue('');
const cardInformation = { fiid: '1', accountType: 'Debit', cardNumber: 'xxXx 4471', cardName: 'Blue' };
const selected = { title: 'Platinum', value: '**** 9020', image: { fiid: '2', accountTyle: 'Credit' } };

test('a withdrawal shows its own card, else the selected one', async () => {
  const item = { type: 'Withdraw', selected, information: [{ title: 'Today only' }] };
  const withdrawInformation = { amount: 40, currency: 'EUR' };
  const { getByText, queryByText, rerender } = await render(
    <ChatOperationSummary key="body" item={{ ...item, body: { cardInformation, withdrawInformation } }} />,
    { wrapper: inAurelle },
  );
  for (const text of ['Blue', '**X* 4471', '40', 'EUR', 'Today only', 'chatbot.homePage.chatMessages.from']) getByText(text);
  await rerender(<ChatOperationSummary key="selected" item={{ ...item, highlighted: { value: 50 } }} />);
  for (const text of ['Platinum', '**** 9020', '50']) getByText(text);
  expect(queryByText('chatbot.homePage.chatMessages.from')).toBeNull();
  expect(picture.mock.calls).toEqual([
    ['1', 'Debit'],
    ['2', 'Credit'],
  ]);
});

test.each([
  [inAurelle, true],
  [inSolenne, false],
])('only the first brand gives the delivery a heading', async (Themed, hasHeading) => {
  const i18n = createInstance();
  await i18n.init({ lng: 'pt', resources: { pt: { translation: { chatbot: chatbotI18nTvq.pt } } } });
  const body = { cardInformation, cancelCardInformation: { deliveryAddress: '<b>Porto</b>', cardOwner: null } };
  const { getByText, queryByText } = await render(
    <Themed>
      <I18nextProvider i18n={i18n}>
        <ChatOperationSummary item={{ type: 'CancelReplaceCard', body, information: [] }} />
      </I18nextProvider>
    </Themed>,
  );
  for (const text of ['Cartão', 'Porto', 'Nome no cartão']) getByText(text);
  expect(queryByText('Envio') !== null).toBe(hasHeading);
});
