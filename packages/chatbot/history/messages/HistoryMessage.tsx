import { type ComponentType, memo, type ReactNode, use } from 'react';
import { ChatMinorMessage } from '#bubbles/ChatMinorMessage.tsx';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import { ChatPanelsCarousel } from '#links/ChatPanelsCarousel.tsx';
import { ChatSeeBalance } from '#message-views/balance/ChatSeeBalance.tsx';
import { BankAsset } from '#message-views/banking-assets/BankAsset.tsx';
import { ChatUnsure } from '#message-views/ChatUnsure.tsx';
import { ChatDirectDebit } from '#message-views/direct-debit/ChatDirectDebit.tsx';
import { ChatMediaImage } from '#message-views/media/ChatMediaImage.tsx';
import { ChatOperationSummary } from '#message-views/operation-summary/ChatOperationSummary.tsx';
import { ChatMultiStepByStep } from '#message-views/steps/ChatMultiStepByStep.tsx';
import { ChatStepByStep } from '#message-views/steps/ChatStepByStep.tsx';
import type { ComponentOf } from '#messages/index.ts';
import type { NothingForOthers, ReadableType } from '#messages/messageKinds.ts';
import type { MessageEntry } from '../entries.ts';
import { LeaveHistoryContext } from '../LeaveHistoryContext.ts';
import type { HistoryMatch } from '../search/getMatches.ts';
import { HistoryBubble } from './HistoryBubble.tsx';

export interface HistoryViewProps<Type extends UIComponentTypeEnum = UIComponentTypeEnum> {
  message: MessageEntry & { component: ComponentOf<Type> };
  /** The places in it that the customer looks for. */
  messageMatches?: readonly HistoryMatch[];
  /** The one that is shown, if it is here. */
  currentMatch?: HistoryMatch;
}

type HistoryView<Type extends UIComponentTypeEnum> = (props: HistoryViewProps<Type>) => ReactNode;
type HistoryViews = { readonly [Type in ReadableType]: HistoryView<Type> | null } & NothingForOthers<ReadableType>;

const HistoryAssets = ({ message: { component } }: HistoryViewProps<'BankingAssets'>) => (
  <BankAsset assets={component.bankingAssets?.assets} onAskForTransactions={use(LeaveHistoryContext)} />
);

/** How each type of message is drawn for reading. */
const historyViews: HistoryViews = {
  Text: HistoryBubble,
  QuickReply: HistoryBubble,
  Media: ({ message: { component } }) => <ChatMediaImage urlImage={component.media?.mediaUrl} />,
  PanelsCarousel: ({ message: { component } }) => <ChatPanelsCarousel items={component.panelsCarousel?.panels} pressable={false} />,
  Unsure: ({ message: { component, messageId, hideChips } }) =>
    component.unsure && <ChatUnsure item={component.unsure} messageId={messageId} hideChips={hideChips} pressable={false} />,
  StepByStep: ({ message: { component } }) => <ChatStepByStep item={component.steps?.stepByStep} />,
  MultiStepByStep: ({ message: { component } }) => (
    <ChatMultiStepByStep item={component.multiStepByStep?.multiStepDetails} pressable={false} />
  ),
  SeeBalance: ({ message: { component } }) => component.seeBalance && <ChatSeeBalance item={component.seeBalance} pressable={false} />,
  OperationSummary: ({ message: { component } }) =>
    component.operationSummary && <ChatOperationSummary item={component.operationSummary} />,
  MinorMessage: ({ message: { component } }) => <ChatMinorMessage items={component.minorMessage} />,
  DirectDebit: ({ message: { component } }) =>
    component.directDebit?.directDebitUseCase?.startsWith('Toggle') ? null : (
      <ChatDirectDebit data={component.directDebit} pressable={false} />
    ),
  BankingAssets: HistoryAssets,
  Transactions: null,
  ConfirmationMessage: null,
  UserInput: null,
};

/** One message of a past conversation. */
export const HistoryMessage = memo((props: HistoryViewProps) => {
  const { messageId, component } = props.message;
  const View = historyViews[component.uiComponentType] as ComponentType<HistoryViewProps> | null | undefined;
  // The list draws another message in the same place; what was opened there is this one's.
  return View && <View key={messageId} {...props} />;
});
