import { Box, type SxRecord, type TypographyAppearance } from '@component-factory/base';
import { Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { EMERGENCY_FUND_MULTIPLIERS } from '#constants/formLimits.ts';

interface MultipliersProps {
  /** The position of the selected chip, until another is pressed. */
  initialIndex: number;
  monthlyExpenses: number;
  onChangeMultiplier?: (index: number, multiplier: number, emergencyFundGoal: number) => void;
}

interface Look {
  shape: SxRecord;
  resting: SxRecord;
  /** The selected chip, by its position. */
  selected: readonly SxRecord[];
  text: TypographyAppearance;
  selectedText: Pick<TypographyProps, 'appearance' | 'colorToken'>;
}

const BRAND: SxRecord = { bg: 'color_02.100' };

const useLook = createLook<Look>({
  tvq: {
    shape: { w: 56, h: 56, br: 28 },
    resting: { bg: 'color_01.80' },
    selected: [{ bg: 'color_08.80' }, { bg: 'color_06.80' }, { bg: 'color_05.100' }, { bg: 'color_11.100' }],
    text: 'body-100-02',
    selectedText: { appearance: 'body-100-04' },
  },
  qx: {
    shape: { w: 58, h: 44, br: 4 },
    resting: { bg: 'color_01.50', borderWidth: 1, borderStyle: 'solid', borderColor: 'color_01.90' },
    selected: [BRAND, BRAND, BRAND, BRAND],
    text: 'body-100-01',
    selectedText: { appearance: 'body-100-02', colorToken: 'primary-dark' },
  },
});

/** How many months of expenses the fund covers. */
export const Multipliers = ({ initialIndex, monthlyExpenses, onChangeMultiplier }: MultipliersProps) => {
  const { shape, resting, selected, text, selectedText } = useLook();
  const [choice, setChoice] = useState({ initialIndex, index: initialIndex });
  if (choice.initialIndex !== initialIndex) setChoice({ initialIndex, index: initialIndex });

  const choose = (index: number, multiplier: number) => {
    setChoice({ initialIndex, index });
    onChangeMultiplier?.(index, multiplier, multiplier * monthlyExpenses);
  };
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ pv: 's6', gap: 's5' }}>
      {EMERGENCY_FUND_MULTIPLIERS.map((multiplier, index) => {
        const isSelected = index === choice.index;
        return (
          <Box
            key={multiplier}
            testID={`nestra-emergency-fund-multiplier-${multiplier}`}
            onPress={() => choose(index, multiplier)}
            accessibility={{ accessibilityRole: 'radio', accessibilityState: { checked: isSelected } }}
            styles={{ alignItems: 'center', justifyContent: 'center' }}
            sx={{ ...shape, ...(isSelected ? selected[index] : resting) }}
          >
            <Typography {...(isSelected ? selectedText : { appearance: text })}>{`${multiplier}x`}</Typography>
          </Box>
        );
      })}
    </Box>
  );
};
