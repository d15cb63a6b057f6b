import {
  Box,
  type ColorToken,
  type ElementSizeKey,
  type IconForm,
  type TypographyAppearance,
  type TypographyColorToken,
  useCurrencyFormatter,
} from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { ArrowDown, ArrowUp } from '@component-factory/icons/aurelle';
import { ArrowDown as ArrowDownQx, ArrowUp as ArrowUpQx } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { AmountState } from '#constants/AmountState.ts';
import { getPerformanceAmountState } from '#utilities/getPerformanceAmountState.ts';

interface Look {
  size: ElementSizeKey;
  appearance: TypographyAppearance;
  arrows: { [state in AmountState]?: { source: IconForm; fill: ColorToken } };
}

const { ABOVE, SAME, BELOW } = AmountState;

const useLook = createLook<Look>({
  tvq: {
    size: 'xxSmall',
    appearance: 'microcopy-100-02',
    arrows: { [ABOVE]: { source: ArrowUp.Outline, fill: 'color_04.100' }, [BELOW]: { source: ArrowDown.Outline, fill: 'color_06.100' } },
  },
  qx: {
    size: 'small',
    appearance: 'microcopy-75-02',
    arrows: {
      [ABOVE]: { source: ArrowUpQx.Outline, fill: 'color_05.100' },
      [BELOW]: { source: ArrowDownQx.Outline, fill: 'color_07.100' },
    },
  },
});

const FeedbackColor: Readonly<Record<AmountState, TypographyColorToken>> = {
  [ABOVE]: 'feedback-warning-light',
  [SAME]: 'feedback-info-light',
  [BELOW]: 'feedback-success-light',
};

/** The arrow makes its row no higher than the others. */
const LEVEL = { height: 0, alignItems: 'center' } as const;

/** How far a category is from its average. */
export const CategoryItemVariation = ({ variation }: { variation: number }) => {
  const { t } = useTranslation();
  const { size, appearance, arrows } = useLook();
  const amount = useCurrencyFormatter()(Math.abs(variation));
  const state = getPerformanceAmountState(variation);
  const arrow = state && arrows[state];
  const comparison = state && t(`DMM.dashboard.generalView.activity.widgets.performance.averageAmount.${state}`);
  return (
    <Box sx={{ pr: 's2' }} styles={{ alignItems: 'center' }}>
      {arrow && (
        <Box styles={LEVEL}>
          <ComposedElement mode="inner" size={size} icon={{ source: arrow.source }} fill={arrow.fill} />
        </Box>
      )}
      <Typography
        appearance={appearance}
        colorToken={FeedbackColor[state ?? SAME]}
        native={{ accessibilityLabel: comparison && (state === SAME ? comparison : `${amount} ${comparison}`) }}
      >
        {amount}
      </Typography>
    </Box>
  );
};
