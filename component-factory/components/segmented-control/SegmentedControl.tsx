import { Box, withTheme, type WithTheme } from '@component-factory/base';
import { useState } from 'react';
import { Highlight, type Place } from './Highlight.tsx';
import { mergeVariantsProps } from './mergeVariantsProps.ts';
import { SegmentedControlItem } from './SegmentedControlItem.tsx';
import type { SegmentedControlProps } from './types.ts';
import { useActiveIndex } from './useActiveIndex.ts';

const ThemedControl = ({
  theme: { segmentedControl: theme },
  size = 'medium',
  variant = 'dark',
  customVariant,
  controlsWidth = theme.layoutNuances.controlsWidth,
  textCase = 'none',
  zIndex = 1,
  ...props
}: SegmentedControlProps & { theme: WithTheme<'segmentedControl'> }) => {
  const { items } = props;
  const { active, press } = useActiveIndex(props);
  const [places, setPlaces] = useState<Readonly<Record<number, Place>>>({});
  const place = items[active] && places[active];

  const colors = mergeVariantsProps({ theme: theme.variants[variant], custom: customVariant });
  const { container } = theme.sizes[size];
  return (
    <Box
      accessibility={{ accessibilityRole: 'tablist' }}
      styles={controlsWidth === 'full' ? { width: '100%' } : { alignSelf: 'flex-start', maxWidth: '100%' }}
      sx={{ ...container, ...colors.default.container, height: size }}
    >
      <Box styles={{ flexGrow: 1, flexShrink: 1, position: 'relative' }}>
        {place && <Highlight place={place} animation={theme.animation} sx={{ ...colors.selected.container, br: container.br, zIndex }} />}
        {items.map((item, index) => (
          <SegmentedControlItem
            // oxlint-disable-next-line react/no-array-index-key -- an option is known by its place
            key={index}
            item={item}
            size={size}
            mergedVariant={colors}
            textCase={item.textCase ?? textCase}
            isSelected={index === active}
            zIndex={zIndex + 1}
            itemsLength={items.length}
            controlsWidth={controlsWidth}
            testId={`segmented-control-trigger-${index}`}
            onPress={() => press(index)}
            onLayoutChanged={({ x, width }) => setPlaces((known) => ({ ...known, [index]: { x, width } }))}
          />
        ))}
      </Box>
    </Box>
  );
};

/** Options of which one is active, under a highlight that slides to it. */
export const SegmentedControl = withTheme('segmentedControl')(ThemedControl);
