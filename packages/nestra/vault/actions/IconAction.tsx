import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

interface IconActionProps {
  icon: IconForm;
  text: string;
  onPress: () => void;
}

const useLook = createLook({
  tvq: { size: 'xLarge', svgProps: {}, outer: {}, appearance: 'microcopy-100-02' },
  qx: {
    size: 'medium',
    svgProps: { width: 32, height: 32 },
    outer: { bg: 'color_01.70', br: 'xxxSmall', p: 's4' },
    appearance: 'microcopy-100-01',
  },
} as const);

/** A round button over its name. */
export const IconAction = ({ icon, text, onPress }: IconActionProps) => {
  const { size, svgProps, outer, appearance } = useLook();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', width: 76 }} sx={{ gap: 's6' }}>
      <Box sx={outer}>
        <ComposedElement
          size={size}
          icon={{ source: icon, svgProps }}
          fill="color_01.400"
          sx={{ bg: 'color_01.70' }}
          onPress={onPress}
          accessibility={{ accessibilityLabel: text.replace('\n', ' ') }}
        />
      </Box>
      <Typography appearance={appearance} textAlign="center" native={{ accessible: false, importantForAccessibility: 'no' }}>
        {text}
      </Typography>
    </Box>
  );
};
