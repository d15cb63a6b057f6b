import type { ColorValue, ElementSizeKey, IconForm } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { Edit as EditQx } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '#transactions/isFixed.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';

interface Look {
  source: IconForm;
  size: ElementSizeKey;
  mode: 'inner' | 'full';
  color: ColorValue;
  disabledColor: ColorValue;
}

const useLook = createLook<Look>({
  tvq: { source: Edit.Outline, size: 'small', mode: 'inner', color: 'color_02.100', disabledColor: 'color_01.90' },
  qx: { source: EditQx.Outline, size: 'xSmall', mode: 'full', color: 'color_01.400', disabledColor: 'color_01.100' },
});

/** Leads to the page that moves the transaction to another cycle. */
export const ChangeCycleEntry = ({ transaction }: { transaction: DmmTransaction }) => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  const { source, size, mode, color, disabledColor } = useLook();
  if (!(transaction.nextCycleId || transaction.previousCycleId) || !canOpen(DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE)) return null;

  const isDisabled = isFixed(transaction) || isExclusionRunning(transaction);
  const open = () => {
    DmmFirebaseActionEventsCreators.movementDetail.changeCycle();
    navigate(DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE, { transaction });
  };
  return (
    <ComposedElement
      size={size}
      mode={mode}
      fill={isDisabled ? disabledColor : color}
      icon={{ source }}
      disabled={isDisabled}
      accessibility={{ accessibilityLabel: t('DMM.changeTransactionCycle.header') }}
      onPress={open}
    />
  );
};
