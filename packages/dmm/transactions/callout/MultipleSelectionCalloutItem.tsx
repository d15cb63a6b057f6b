import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { MultipleSelectionCalloutOption } from './MultipleSelectionCalloutOption.ts';

interface MultipleSelectionCalloutItemProps {
  option: MultipleSelectionCalloutOption;
}

const MultipleSelectionCalloutItemCore = ({
  option: { title, iconSource, onPress },
  appearance,
}: MultipleSelectionCalloutItemProps & { appearance: TypographyAppearance }) => (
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

const MultipleSelectionCalloutItemTvq = (props: MultipleSelectionCalloutItemProps) => (
  <MultipleSelectionCalloutItemCore {...props} appearance="microcopy-100-02" />
);
const MultipleSelectionCalloutItemQx = (props: MultipleSelectionCalloutItemProps) => (
  <MultipleSelectionCalloutItemCore {...props} appearance="microcopy-100-01" />
);

/** An action as an icon above its name. */
export const MultipleSelectionCalloutItem = withMultiApp({ tvq: MultipleSelectionCalloutItemTvq, qx: MultipleSelectionCalloutItemQx });
