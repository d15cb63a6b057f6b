import { Exclamation } from '@component-factory/icons/aurelle';
import { useModalContext } from '@vantor/core/screen-kit';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { hasEnoughBalance } from '#money/slots.ts';
import { selectSelectedAccount } from '#state/selectors.ts';

/** Until the modal has gone. */
const DELAY = 750;

/** Goes on with an amount, and first asks whoever doesn't have it in the selected account. */
export const useFundsQuestion = () => {
  const { t } = useTranslation();
  const { openInfoModal } = useModalContext();
  const account = useSelector(selectSelectedAccount);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  return (amount: number, goOn: () => void): void => {
    if (!account || hasEnoughBalance(amount, account)) return goOn();
    const onPress = () => {
      clearTimeout(leaving.current);
      leaving.current = setTimeout(goOn, DELAY);
    };
    openInfoModal({
      icon: Exclamation.Outline,
      description: t('nestra.insufficientFunds'),
      primaryButton: { label: t('nestra.rules.insufficientFunds.yes'), onPress },
      secondaryButton: { label: t('nestra.rules.insufficientFunds.no') },
    });
  };
};
