import { Box, type ElementSizeKey, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { ProgressBar, Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { Vault } from '#records/types.ts';
import { hasProgress } from './hasProgress.ts';
import { RightInformation } from './RightInformation.tsx';

interface Look {
  name: TypographyAppearance;
  progressBarSize?: ElementSizeKey;
  /** Narrower screens have no room for a goal's day beside the balance: it stands above. */
  usualScreen: number;
}

const useLook = createLook<Look>({
  tvq: { name: 'headline-75-02', usualScreen: 360 },
  qx: { name: 'subtitle-200-04', progressBarSize: 'micro', usualScreen: 0 },
});

interface GoalInformationProps {
  vault: Vault;
  /** Below the vault's name. */
  titleGoalBottomSpacing?: number;
}

/** The vault's name, what it is to reach and how far that is. The balance stands beside it. */
export const GoalInformation = ({ vault, titleGoalBottomSpacing }: GoalInformationProps) => {
  const { colorPalette, spacing } = useDesignSystemTheme();
  const { name, progressBarSize, usualScreen } = useLook();
  const isAbove = useScreenDimensions().width < usualScreen && Boolean(vault.goalInformation?.targetDate);
  const light = colorPalette.color_01[50];
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
      <Typography
        accessibilityRole="header"
        appearance={name}
        colorToken="primary-dark"
        styles={{ marginBottom: titleGoalBottomSpacing ?? spacing.s6 }}
      >
        {vault.name}
      </Typography>
      <Box
        styles={
          isAbove
            ? { height: spacing.s9, alignItems: 'flex-start' }
            : { height: spacing.s7, justifyContent: 'flex-end', alignItems: 'center' }
        }
        sx={{ mb: 's6' }}
      >
        <RightInformation vault={vault} />
      </Box>
      {hasProgress(vault.goalInformation) && (
        <Box sx={{ mb: 's6' }}>
          <ProgressBar
            progress={vault.goalInformation?.goalCompletedPercentage}
            size={progressBarSize}
            containerProps={{ backgroundColor: `${light}80` }}
            contentProps={{ backgroundColor: light }}
          />
        </Box>
      )}
    </Box>
  );
};
