import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, NavigationListItem, Typography, useActionLabels } from '@component-factory/components';
import { Calendar, Income, NavMoreV } from '@component-factory/icons/aurelle';
import { CancelSmall, MobileVerticalDots, Rooster } from '@component-factory/icons/solenne';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { useRuleName } from '#rules/useRuleName.ts';
import { InfoRule } from './InfoRule.tsx';
import { RuleTypeIcon } from './RuleTypeIcon.tsx';
import { useRuleValue } from './useRuleValue.ts';

interface RuleElementProps {
  rule: RecurringScheduleTransfer;
  /** Its menu is open. */
  isOpen?: boolean;
  /** Opens the menu, or closes it. */
  onPress?: () => void;
}

type RuleIcons = Partial<Record<RecurringScheduleRuleType, IconForm>>;

const { Custom, Salary } = RecurringScheduleRuleType;
const ICONS_TVQ: RuleIcons = { [Salary]: Income.Outline, [Custom]: Calendar.Outline };
const ICONS_QX: RuleIcons = { [Salary]: Calendar.Outline, [Custom]: Rooster.Outline };
const COLUMN = { flexDirection: 'column', alignItems: 'flex-start' } as const;

const ComposedElementCallout = ({ icon, rule, isOpen, onPress }: { icon: IconForm } & RuleElementProps) => {
  const { close, more } = useActionLabels();
  const name = useRuleName(rule);
  return (
    <ComposedElement
      size="xSmall"
      icon={{ source: icon, svgProps: { width: 24, height: 24 } }}
      fill="color_01.400"
      onPress={onPress}
      accessibility={{ accessibilityLabel: `${isOpen ? close : more}, ${name}` }}
    />
  );
};

const RuleElementTvq = (props: RuleElementProps) => (
  <NavigationListItem
    alignItems="center"
    startContent={{ content: <RuleTypeIcon icon={ICONS_TVQ[props.rule.ruleType]} /> }}
    middleContent={{ content: <InfoRule rule={props.rule} />, containerProps: COLUMN }}
    endContent={{ content: <ComposedElementCallout icon={NavMoreV.Outline} {...props} /> }}
  />
);

const RuleElementQx = (props: RuleElementProps) => {
  const { rule, isOpen } = props;
  const name = useRuleName(rule);
  const { value } = useRuleValue({ rule });
  return (
    <NavigationListItem
      alignItems="center"
      backgroundColor={useDesignSystemTheme().colorPalette.color_01[50]}
      startContent={{
        content: (
          <ComposedElement size="medium" icon={{ source: ICONS_QX[rule.ruleType] }} fill="color_01.500" sx={{ bg: 'color_01.70' }} />
        ),
      }}
      middleContent={{
        content: (
          <Box styles={COLUMN}>
            <Typography appearance="body-100-01">{name}</Typography>
            <Typography appearance="body-100-02">{value}</Typography>
          </Box>
        ),
        containerProps: COLUMN,
      }}
      endContent={{ content: <ComposedElementCallout icon={isOpen ? CancelSmall.Fill : MobileVerticalDots.Outline} {...props} /> }}
    />
  );
};

/** A rule's row. */
export const RuleElement = withMultiApp({ tvq: RuleElementTvq, qx: RuleElementQx });
