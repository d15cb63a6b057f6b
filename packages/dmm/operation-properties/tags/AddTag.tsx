import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '#transactions/isFixed.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { TagChip } from './TagChip.tsx';

interface AddTagProps {
  transaction?: DmmTransaction;
  /** Without the text. */
  shortForm?: boolean;
  /** It is only shown. */
  disablePress?: boolean;
}

const useBackgroundColor = createLook({ tvq: 'color_01.80', qx: 'color_01.70' } as const);

/** Leads to the page that gives a transaction tags. */
export const AddTag = ({ transaction, shortForm = true, disablePress = false }: AddTagProps) => {
  const { t } = useTranslation();
  const icons = useGetMappingIcons();
  const backgroundColor = useBackgroundColor();
  const { navigate, canOpen } = useDmmNavigation();
  if (isExclusionRunning(transaction) || !canOpen(DMMPaths.DMM_ADD_TAGS)) return null;

  const isBlocked = isFixed(transaction);
  const open = () => {
    if (transaction) navigate(DMMPaths.DMM_ADD_TAGS, { transactions: [transaction], goBackToTransactionDetail: true });
  };
  return (
    <TagChip
      label={shortForm ? undefined : t('DMM.tags.add')}
      labelColor={isBlocked ? 'interaction-03-90' : 'primary-light'}
      backgroundColor={isBlocked ? 'color_01.60' : backgroundColor}
      accessibilityLabel={t('DMM.tags.add')}
      disabled={disablePress || isBlocked}
      onPress={open}
      startContent={
        <ComposedElement size="xxxSmall" fill={isBlocked ? 'color_01.100' : 'color_01.400'} icon={{ source: icons[IconsKeys.PlusO] }} />
      }
    />
  );
};
