import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { MultipleSelectionCalloutOption } from './MultipleSelectionCalloutOption.ts';

interface MultipleSelectionCalloutItemProps {
  option: MultipleSelectionCalloutOption;
}

const useAppearance = createLook({ tvq: 'microcopy-100-02', qx: 'microcopy-100-01' } as const);

/** An action as an icon above its name. */
export const MultipleSelectionCalloutItem = ({ option: { title, iconSource, onPress } }: MultipleSelectionCalloutItemProps) => {
  const appearance = useAppearance();
  return (
    <Box
      onPress={onPress}
      accessibility={{ accessibilityRole: 'button' }}
      styles={{ flexDirection: 'column', flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 }}
    >
      <ComposedElement size="small" icon={{ source: iconSource }} fill="color_01.50" />
      <Typography appearance={appearance} colorToken="primary-dark" textAlign="center">
        {title}
      </Typography>
    </Box>
  );
};
