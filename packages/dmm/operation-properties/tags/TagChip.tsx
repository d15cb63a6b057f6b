import { Box, type SxColor, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';

interface TagChipProps {
  label?: string;
  labelColor: TypographyColorToken;
  backgroundColor: SxColor;
  /** What a screen reader says in place of the label. */
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress?: () => void;
  startContent?: ReactNode;
  endContent?: ReactNode;
}

interface Look {
  appearance: TypographyAppearance;
  radius: 'micro' | 'nano';
}

const useLook = createLook<Look>({
  tvq: { appearance: 'body-75-03', radius: 'micro' },
  qx: { appearance: 'microcopy-100-06', radius: 'nano' },
});

/** The frame of what stands among a transaction's tags. */
export const TagChip = ({ label, labelColor, backgroundColor, startContent, endContent, ...props }: TagChipProps) => {
  const { appearance, radius } = useLook();
  return (
    <Box
      styles={{ alignItems: 'center', alignSelf: 'flex-start', height: 32, maxWidth: '100%' }}
      sx={{ bg: backgroundColor, br: radius, ph: 's4', gap: 's3' }}
      hitSlop={{ top: 5, bottom: 5 }}
      accessibility={{ accessibilityRole: 'button', accessibilityLabel: props.accessibilityLabel ?? label }}
      disabled={props.disabled}
      onPress={props.onPress}
    >
      {startContent}
      {label && (
        <Typography appearance={appearance} colorToken={labelColor} numberOfLines={1} selectable={false} styles={{ flexShrink: 1 }}>
          {label}
        </Typography>
      )}
      {endContent}
    </Box>
  );
};
