import { Check, Exclamation } from '@component-factory/icons/aurelle';
import { Alert, CircleTick } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CompartmentRightIcon } from './CompartmentRightIcon.tsx';

const useLook = createLook({
  tvq: {
    completed: { icon: Check.Fill, color: 'color_01.50', containerColor: 'color_02.100' },
    overdue: { icon: Exclamation.Fill, color: 'color_01.50', containerColor: 'color_04.100' },
  },
  qx: {
    completed: { icon: CircleTick.Fill, color: 'color_07.100', containerColor: undefined },
    overdue: { icon: Alert.Fill, color: 'color_06.90', containerColor: undefined },
  },
} as const);

/** A goal that was reached, or whose date has passed. */
export const GoalStatusIcon = ({ isCompleted }: { isCompleted: boolean }) => {
  const { t } = useTranslation();
  const state = isCompleted ? 'completed' : 'overdue';
  return <CompartmentRightIcon {...useLook()[state]} label={t(`nestra.dashboard.vaultBadges.${state}`)} />;
};
