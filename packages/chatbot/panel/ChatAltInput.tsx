import { Box } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit/brand';
import type { ReactNode } from 'react';
import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import { ChatDirectDebit } from '#message-views/direct-debit/ChatDirectDebit.tsx';
import type { ConversationMessage } from '#messages/index.ts';
import { NativeRedirectOperation } from '#redirects/index.ts';
import { ChatMoneyTransferFactory, SetupMoneyTransfer } from '#transfers/index.ts';
import { ChatAccountsList } from './ChatAccountsList.tsx';
import { ChatBranchInfo } from './ChatBranchInfo.tsx';
import { ChatCardsCarousel } from './ChatCardsCarousel.tsx';
import { ChatReportTransactionList } from './ChatReportTransactionList.tsx';
import { ChatShortcuts } from './ChatShortcuts.tsx';

const useFrame = createLook({ tvq: {}, qx: { sx: { pb: 's6', borderColor: 'color_01.70' }, styles: { borderBottomWidth: 1 } } } as const);

/** The controls of a message that asks for a choice. */
const drawControls = ({ component, messageId, isNewMessage }: ConversationMessage): ReactNode => {
  switch (component.uiComponentType) {
    case 'Shortcuts':
      return (
        <MessageAnimate animated={isNewMessage}>
          <ChatShortcuts item={component.shortcuts} messageId={messageId} />
        </MessageAnimate>
      );
    case 'ButtonStructure': {
      const { buttonsStructures = [], hideOnClick } = component.buttonsStructureCustom ?? {};
      return (
        <MessageAnimate animated={isNewMessage}>
          <ChatShortcuts item={{ buttons: buttonsStructures }} messageId={messageId} hideOnClick={hideOnClick} />
        </MessageAnimate>
      );
    }
    case 'MoneyTransfer':
      return (
        component.moneyToTransfer && <ChatMoneyTransferFactory version="legacy" data={component.moneyToTransfer} messageId={messageId} />
      );
    case 'BeneficiariesMoneyTransfer':
      return (
        component.beneficiariesMoneyTransfer && (
          <ChatMoneyTransferFactory data={component.beneficiariesMoneyTransfer} messageId={messageId} />
        )
      );
    case 'SetupMoneyTransfer':
      return component.setupMoneyTransfer && <SetupMoneyTransfer data={component.setupMoneyTransfer} messageId={messageId} />;
    case 'DirectDebit':
      return <ChatDirectDebit data={component.directDebit} />;
    case 'NativeRedirect':
      return component.nativeRedirect && <NativeRedirectOperation data={component.nativeRedirect} messageId={messageId} />;
    case 'CardManagement':
      return (
        <MessageAnimate animated={isNewMessage}>
          <ChatCardsCarousel
            cards={component.cardManagement?.carousel ?? []}
            buttons={component.cardManagement?.buttons ?? []}
            messageId={messageId}
          />
        </MessageAnimate>
      );
    case 'CardsCarousel':
      return (
        <MessageAnimate animated={isNewMessage}>
          <ChatCardsCarousel
            cards={component.cardsCarousel?.cards ?? []}
            buttons={component.cardsCarousel?.buttons ?? []}
            messageId={messageId}
          />
        </MessageAnimate>
      );
    case 'ReportTransaction': {
      const { transactions = [], button = [] } = component.reportTransactions ?? {};
      return <ChatReportTransactionList items={transactions} button={button} messageId={messageId} />;
    }
    case 'Accounts':
      return component.accounts && <ChatAccountsList item={component.accounts} messageId={messageId} />;
    case 'BranchInfo':
      return component.branchInfo && <ChatBranchInfo item={component.branchInfo} />;
    default:
      return null;
  }
};

/** Stands above the input while the assistant waits for a choice. */
export const ChatAltInput = ({ message }: { message: ConversationMessage }) => {
  const frame = useFrame();
  if (message.hideChips) return null;
  return (
    <Box key={message.messageId} {...frame} styles={{ flexDirection: 'column', flexShrink: 1, ...('styles' in frame && frame.styles) }}>
      {drawControls(message)}
    </Box>
  );
};
