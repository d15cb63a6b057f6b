import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from '../views.ts';
import { ChatOperationSummary } from './ChatOperationSummary.tsx';

export const OperationSummaryMessage = ({ message, delay }: MessageViewProps<'OperationSummary'>) => {
  const { operationSummary } = message.component;
  return (
    operationSummary && (
      <MessageAnimate animated={delay > 0} renderDelay={delay}>
        <ChatOperationSummary item={operationSummary} />
      </MessageAnimate>
    )
  );
};
