import type { BoxHandle } from '@component-factory/base';
import { Callout } from '@component-factory/components';
import { Delete, Edit } from '@component-factory/icons/aurelle';
import { Edit as EditQx, TrashOpened } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode, RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { EventLabelRuleType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

interface CalloutActiveRuleProps {
  rule: RecurringScheduleTransfer;
  visible: boolean;
  close: () => void;
  /** The rule's row. */
  boxRef: RefObject<BoxHandle | null>;
  /** The row's copy, which lies over what is dimmed. */
  highlight: ReactNode;
}

const { NESTRA_RULES_EDIT_RULES, NESTRA_RULES_DELETE_RULES } = NestraPaths;
const { editRule, deleteRule } = NestraFirebaseActionEventsCreators.timeline;
const { PART_OF_SALARY, SCHEDULE_PLAN } = EventLabelRuleType;

const useLook = createLook({
  tvq: { edit: Edit.Outline, delete: Delete.Outline, balloonGap: 0 },
  qx: { edit: EditQx.Outline, delete: TrashOpened.Outline, balloonGap: 16 },
});

/** Offers to change or delete a rule. The page opens once the menu has gone. */
export const CalloutActiveRule = ({ rule, visible, close, boxRef, highlight }: CalloutActiveRuleProps) => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const { balloonGap, ...icons } = useLook();
  const { choose, onCloseEnd } = useAfterClosing();

  const entry = (
    name: 'edit' | 'delete',
    report: typeof editRule,
    route: typeof NESTRA_RULES_EDIT_RULES | typeof NESTRA_RULES_DELETE_RULES,
  ) => ({
    title: t(`nestra.rules.with.callout.${name}`),
    iconSource: icons[name],
    onPress: () => {
      report(rule.ruleType === RecurringScheduleRuleType.Salary ? PART_OF_SALARY : SCHEDULE_PLAN);
      choose(() => navigate(route, { rule }));
      close();
    },
  });
  return (
    <Callout
      boxRef={boxRef}
      visible={visible}
      highlightElement={highlight}
      balloonGap={balloonGap}
      items={[entry('edit', editRule, NESTRA_RULES_EDIT_RULES), entry('delete', deleteRule, NESTRA_RULES_DELETE_RULES)]}
      onCloseRequest={close}
      onAnimationEnd={onCloseEnd}
    />
  );
};
