import { Box } from '@component-factory/base';
import { ChatSeeBalance } from '@vantor/chatbot/message-views/balance/ChatSeeBalance.tsx';
import { ChatDirectDebit } from '@vantor/chatbot/message-views/direct-debit/ChatDirectDebit.tsx';

const accounts = [
  { id: 100451, name: 'Conta Ordenado', accountNumber: '045120873310', isMainAccount: true, disponibleBalance: '1.234,50' },
  {
    id: 2,
    name: 'Conta em Dólares com um nome muito comprido',
    accountNumber: '045120873310',
    currency: 'USD',
    disponibleBalanceDecimal: -1234567.5,
  },
];
const debit = {
  entityName: 'Água & <b>Luz</b>',
  sepaNumAut: '1',
  hasNextDebitDate: true,
  nextDebitDate: '2026-12-24',
  nextDebitAmount: 12,
  currency: '<b>EUR</b>',
  categoryCode: 3,
};
const debits = [1, 2, 3, 4, 5].map((n) => ({ ...debit, sepaNumAut: String(n) }));

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 16 }}>
    <ChatSeeBalance item={{ accounts }} pressable={false} />
    <ChatSeeBalance item={{ accounts }} />
    <ChatDirectDebit data={{ directDebitUseCase: 'ToggleToInactive', directDebitList: debits }} />
    <ChatDirectDebit data={{ directDebitUseCase: 'ListInactive', directDebitList: debits }} pressable={false} />
  </Box>
);
