import { Box, type ColorToken, type LengthText, type TypographyAppearance } from '@component-factory/base';
import { DividerLine, Tag, Typography } from '@component-factory/components';
import { useDatesText, useDesignSystemTheme, useMonthLong, withMultiApp } from '@vantor/core/screen-kit';
import { TouchableFeedback } from '@vantor/core/widgets';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { ContextCycle } from '#state/cycles/types.ts';
import { startsInYearBefore } from './startsInYearBefore.ts';

interface CycleListItemProps extends Pick<ContextCycle, 'cycleMonth' | 'startDate' | 'endDate'> {
  /** In place of the month's name alone. */
  name?: string;
  isCurrentMonth?: boolean;
  /** As a screen reader tells it; what shows it stands in the contents. */
  isSelected?: boolean;
  showDivider?: boolean;
  startContent?: ReactNode;
  endContent?: ReactNode;
  /** Without it, the cycle can't be chosen. */
  onPress?: () => void;
  paddingBetweenItems?: LengthText;
}

interface Look {
  monthAppearance: TypographyAppearance;
  dateAppearance: TypographyAppearance;
  tagColor: ColorToken;
  sideSpacing: 's6' | 's7';
}

const CurrentTag = ({ color }: { color: ColorToken }) => {
  const { t } = useTranslation();
  return (
    <Tag size="xSmall" backgroundColor={color}>
      <Tag.Label color="color_01.500" appearance="microcopy-75-06">
        {t('DMM.dashboard.generalView.cyclesDrawer.currentMonth').toUpperCase()}
      </Tag.Label>
    </Tag>
  );
};

const CycleListItemCore = ({
  name,
  isCurrentMonth = false,
  isSelected,
  showDivider = false,
  startContent,
  endContent,
  onPress,
  paddingBetweenItems,
  monthAppearance,
  dateAppearance,
  tagColor,
  sideSpacing,
  ...cycle
}: CycleListItemProps & Look) => {
  const { colorPalette, spacing } = useDesignSystemTheme();
  const { toMonthLong } = useMonthLong();
  const { toDateText } = useDatesText();
  const paddingVertical = paddingBetweenItems ?? spacing.s7;
  return (
    <>
      <TouchableFeedback
        accessibility={onPress && { accessibilityRole: 'radio', accessibilityState: { checked: isSelected } }}
        onPress={onPress}
        defaultStyles={{ width: '100%', alignItems: 'center', paddingVertical, paddingHorizontal: spacing[sideSpacing] }}
        styles={{ pressed: { backgroundColor: colorPalette.color_01[70] } }}
      >
        {startContent}
        <Box styles={{ flex: 1, flexDirection: 'column', alignItems: 'flex-start' }} sx={{ gap: 's2' }}>
          <Box styles={{ alignItems: 'baseline', flexWrap: 'wrap' }} sx={{ gap: 's3' }}>
            <Typography appearance={monthAppearance}>{name ?? toMonthLong(cycle.cycleMonth)}</Typography>
            <Typography appearance={dateAppearance} colorToken="primary-light">
              {toDateText(cycle.startDate, cycle.endDate, false, ' • ', !isCurrentMonth && startsInYearBefore(cycle))}
            </Typography>
          </Box>
          {isCurrentMonth && <CurrentTag color={tagColor} />}
        </Box>
        {endContent}
      </TouchableFeedback>
      {showDivider && (
        <Box sx={{ mh: 's6' }}>
          <DividerLine />
        </Box>
      )}
    </>
  );
};

const CycleListItemTvq = (props: CycleListItemProps) => (
  <CycleListItemCore
    {...props}
    showDivider
    monthAppearance="body-100-04"
    dateAppearance="microcopy-100-02"
    tagColor="color_01.80"
    sideSpacing="s7"
  />
);
const CycleListItemQx = (props: CycleListItemProps) => (
  <CycleListItemCore
    {...props}
    paddingBetweenItems={undefined}
    monthAppearance="body-100-05"
    dateAppearance="body-100-01"
    tagColor="color_01.70"
    sideSpacing="s6"
  />
);

/** A cycle to choose: its month and its days. */
export const CycleListItem = withMultiApp({ tvq: CycleListItemTvq, qx: CycleListItemQx });
