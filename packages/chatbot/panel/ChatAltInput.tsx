import { Box } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit/brand';
import type { ReactNode } from 'react';
import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import { ChatDirectDebit } from '#message-views/direct-debit/ChatDirectDebit.tsx';
import type { BotButton, ChatCard, ComponentOf, ConversationMessage } from '#messages/index.ts';
import type { NothingForOthers, PanelType } from '#messages/messageKinds.ts';
import { NativeRedirectOperation } from '#redirects/index.ts';
import { useHidesChips } from '#state/useHidesChips.ts';
import { ChatMoneyTransferFactory, SetupMoneyTransfer } from '#transfers/index.ts';
import { ChatAccountsList } from './ChatAccountsList.tsx';
import { ChatBranchInfo } from './ChatBranchInfo.tsx';
import { ChatCardsCarousel } from './ChatCardsCarousel.tsx';
import { ChatReportTransactionList } from './ChatReportTransactionList.tsx';
import { ChatShortcuts } from './ChatShortcuts.tsx';

const useFrame = createLook({ tvq: {}, qx: { sx: { pb: 's6', borderColor: 'color_01.70' }, styles: { borderBottomWidth: 1 } } } as const);

type MessageOf<Type extends PanelType> = ConversationMessage & { component: ComponentOf<Type> };
type Controls = { readonly [Type in PanelType]: (message: MessageOf<Type>) => ReactNode } & NothingForOthers<PanelType>;

const entering = ({ isNewMessage }: ConversationMessage, controls: ReactNode) => (
  <MessageAnimate animated={isNewMessage}>{controls}</MessageAnimate>
);
const drawCards = (message: ConversationMessage, cards: ChatCard[] = [], buttons: BotButton[] = []) =>
  entering(message, <ChatCardsCarousel cards={cards} buttons={buttons} messageId={message.messageId} />);

/** The controls of each type of message that asks for a choice. */
const controls: Controls = {
  Shortcuts: (message) => entering(message, <ChatShortcuts item={message.component.shortcuts} messageId={message.messageId} />),
  ButtonStructure: (message) => {
    const { buttonsStructures: buttons = [] } = message.component.buttonsStructureCustom ?? {};
    return entering(message, <ChatShortcuts item={{ buttons }} messageId={message.messageId} />);
  },
  MoneyTransfer: ({ component: { moneyToTransfer }, messageId }) =>
    moneyToTransfer && <ChatMoneyTransferFactory version="legacy" data={moneyToTransfer} messageId={messageId} />,
  BeneficiariesMoneyTransfer: ({ component: { beneficiariesMoneyTransfer }, messageId }) =>
    beneficiariesMoneyTransfer && <ChatMoneyTransferFactory data={beneficiariesMoneyTransfer} messageId={messageId} />,
  SetupMoneyTransfer: ({ component: { setupMoneyTransfer }, messageId }) =>
    setupMoneyTransfer && <SetupMoneyTransfer data={setupMoneyTransfer} messageId={messageId} />,
  DirectDebit: ({ component }) => <ChatDirectDebit data={component.directDebit} />,
  NativeRedirect: ({ component: { nativeRedirect }, messageId }) =>
    nativeRedirect && <NativeRedirectOperation data={nativeRedirect} messageId={messageId} />,
  CardManagement: (message) => {
    const { carousel, buttons } = message.component.cardManagement ?? {};
    return drawCards(message, carousel, buttons);
  },
  CardsCarousel: (message) => {
    const { cards, buttons } = message.component.cardsCarousel ?? {};
    return drawCards(message, cards, buttons);
  },
  ReportTransaction: ({ component, messageId }) => {
    const { transactions = [], button = [] } = component.reportTransactions ?? {};
    return <ChatReportTransactionList items={transactions} button={button} messageId={messageId} />;
  },
  Accounts: ({ component: { accounts }, messageId }) => accounts && <ChatAccountsList item={accounts} messageId={messageId} />,
  BranchInfo: ({ component: { branchInfo } }) => branchInfo && <ChatBranchInfo item={branchInfo} />,
};

/** Stands above the input while the assistant waits for a choice. */
export const ChatAltInput = ({ message }: { message: ConversationMessage }) => {
  const frame = useFrame();
  const draw = controls[message.component.uiComponentType] as ((message: ConversationMessage) => ReactNode) | undefined;
  if (useHidesChips(message)) return null;
  return (
    <Box key={message.messageId} {...frame} styles={{ flexDirection: 'column', flexShrink: 1, ...('styles' in frame && frame.styles) }}>
      {draw?.(message)}
    </Box>
  );
};
