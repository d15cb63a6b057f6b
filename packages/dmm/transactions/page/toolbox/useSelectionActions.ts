import { compact } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { selectSecondarySelectedTransactions } from '#state/transactions/selectors.ts';
import type { MultipleSelectionCalloutOption } from '../../callout/MultipleSelectionCalloutOption.ts';
import { useExcludeSelection } from '../exclusion/useExcludeSelection.ts';

/** What can be done with the selected transactions. */
export const useSelectionActions = (): MultipleSelectionCalloutOption[] => {
  const { t } = useTranslation();
  const icons = useGetMappingIcons();
  const { canOpen, navigate, push } = useDmmNavigation();
  const excludeSelection = useExcludeSelection();
  const transactions = useSelector(selectSecondarySelectedTransactions);
  const [first, ...others] = transactions;
  const areExcluded = transactions.every(({ excludedFromAnalysis }) => excludedFromAnalysis);
  const areTagged = transactions.some(({ tagIds }) => Boolean(tagIds?.length));

  return compact([
    canOpen(DMMPaths.DMM_ASSIGN_CATEGORY) && {
      title: t('DMM.transactionsSections.callout.changeCategory'),
      iconSource: icons[IconsKeys.ListO],
      onPress: () => push(DMMPaths.DMM_ASSIGN_CATEGORY, { transactionId: others.length > 0 ? undefined : first?.id }),
    },
    canOpen(DMMPaths.DMM_ADD_TAGS) && {
      title: t('DMM.tags.addTags'),
      iconSource: icons[IconsKeys.TagO],
      onPress: () => navigate(DMMPaths.DMM_ADD_TAGS, {}),
    },
    canOpen(DMMPaths.DMM_ADD_TAGS) &&
      areTagged && {
        title: t('DMM.tags.removeTags'),
        iconSource: icons[IconsKeys.RemoveTags],
        onPress: () => navigate(DMMPaths.DMM_ADD_TAGS, { remove: true }),
      },
    canOpen(DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE) && {
      title: t('DMM.transactionsSections.callout.changeCycle'),
      iconSource: icons[IconsKeys.CalendarClockO],
      onPress: () => navigate(DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE),
    },
    {
      title: t(`DMM.transactionsSections.callout.${areExcluded ? 'includeTransaction' : 'excludeTransaction'}`),
      iconSource: icons[areExcluded ? IconsKeys.ChartLineSimple : IconsKeys.ChartLineSimpleOff],
      onPress: () => void excludeSelection(!areExcluded),
    },
  ]);
};
