/*
 * Builds the props of a small link that sends the assistant an action asking for an asset's
 * transactions. The press is throttled, so that quick repeated taps don't each send one.
 */
import type { LinkProps } from '@component-factory/components';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { formatAccountNumber } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { useChatTurns } from '#state/useChatTurns.ts';

/**
 * The name and number only go into the label. Whatever else is passed is sent along as
 * assetTransaction, so a field added here ends up in the action.
 */
interface Asset {
  name?: string;
  accountNumber?: string;
  assetType?: string;
  selectAssetId?: string | number;
}

/** Asks the assistant what came and went on an account or another asset. */
export const useTransactionsLink = ({ name, accountNumber, ...assetTransaction }: Asset, onAsk?: () => void): LinkProps => {
  const { t } = useTranslation();
  const { sendAction } = useChatTurns();
  // onAsk runs straight after the send and doesn't wait for an answer.
  const { callback } = useThrottleCallback(() => {
    const label = t('chatbot.viewBalance.viewTransaction', { name, number: formatAccountNumber(accountNumber) });
    sendAction({ type: ActionFlowTypeModelEnum.BankingAssetTransactions, label, assetTransaction });
    onAsk?.();
  });
  return { middleContent: t('chatbot.viewBalance.viewTransactions'), size: 'small', onPress: callback };
};
