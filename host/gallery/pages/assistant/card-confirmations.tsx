import { Box } from '@component-factory/base';
import { ChatOperationSummary } from '@vantor/chatbot/message-views/operation-summary/ChatOperationSummary.tsx';
import { ChatSecurityMessage } from '@vantor/chatbot/message-views/security/ChatSecurityMessage.tsx';

const card = { fiid: '4471', accountType: 'Débito', cardNumber: 'xxxx xxxx xxxx 4471', cardName: 'Cartão Azul' };
const information = [{ title: 'Válido até', textHtml: '<b>amanhã</b>, à meia-noite' }, { title: 'Sem comissões' }];
const withdrawal = { type: 'Withdraw', header: 'Levantamento sem cartão', footer: 'Em qualquer caixa automático', information };
const cancelCardInformation = {
  productName: 'Cartão Azul',
  cardOwner: 'Marta Figueira',
  deliveryAddress: '<b>Rua das Flores, 28</b><br/>4050-262 Porto',
  cardPinInformation: 'O mesmo de sempre',
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column' }}>
    <ChatOperationSummary
      item={{
        ...withdrawal,
        body: { cardInformation: card, withdrawInformation: { amount: 40, currency: 'EUR' } },
        alert: 'Não partilhe o código com ninguém.',
      }}
    />
    <ChatOperationSummary
      item={{
        ...withdrawal,
        highlighted: { prefix: 'até', value: 40, sufix: '€', subtitle: 'em notas de 10 €' },
        selected: { title: 'Cartão Platina', value: '**** 9020', image: { fiid: '9020', accountTyle: 'Crédito' } },
      }}
    />
    <ChatOperationSummary
      item={{
        type: 'CancelReplaceCard',
        header: 'Substituição de cartão',
        footer: 'Chega em cinco dias úteis',
        body: { cardInformation: card, cancelCardInformation },
        information: [],
      }}
    />
    <ChatSecurityMessage messageId="sms" authenticationType="Sms" smsMessage="9** *** 318" />
    <ChatSecurityMessage messageId="code" authenticationType="MultiChannelPositions" credential="2-5-7" />
  </Box>
);
