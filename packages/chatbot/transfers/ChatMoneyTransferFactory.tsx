import { memo } from 'react';
import type { BeneficiariesMoneyTransfer, MoneyToTransfer } from '#messages/index.ts';
import { ChatMoneyTransferList } from './ChatMoneyTransferList.tsx';
import { useChatMoneyTransferBusiness } from './useChatMoneyTransferBusiness.ts';
import { useNewChatMoneyTransferBusiness } from './useNewChatMoneyTransferBusiness.ts';

type LegacyProps = { data: MoneyToTransfer; messageId: string };
type NewProps = { data: BeneficiariesMoneyTransfer; messageId: string };

const LegacyTransfer = ({ data, messageId }: LegacyProps) => <ChatMoneyTransferList {...useChatMoneyTransferBusiness(data, messageId)} />;
const NewTransfer = ({ data, messageId }: NewProps) => <ChatMoneyTransferList {...useNewChatMoneyTransferBusiness(data, messageId)} />;

/** Lets the customer choose who gets the money. The assistant may ask in its former way or in the new one. */
export const ChatMoneyTransferFactory = memo((props: (LegacyProps & { version: 'legacy' }) | (NewProps & { version?: 'new' })) =>
  props.version === 'legacy' ? (
    <LegacyTransfer key={props.messageId} data={props.data} messageId={props.messageId} />
  ) : (
    <NewTransfer key={props.messageId} data={props.data} messageId={props.messageId} />
  ),
);
