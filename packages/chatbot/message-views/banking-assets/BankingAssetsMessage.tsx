/*
 * Puts a message's bank assets into the chat with its render delay; a missing list is passed on as
 * undefined.
 */
import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from '../views.ts';
import { BankAsset } from './BankAsset.tsx';

export const BankingAssetsMessage = ({ message, delay }: MessageViewProps<'BankingAssets'>) => (
  <MessageAnimate renderDelay={delay}>
    <BankAsset assets={message.component.bankingAssets?.assets} />
  </MessageAnimate>
);
