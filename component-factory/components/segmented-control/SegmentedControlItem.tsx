import {
  Box,
  type BoxProps,
  type SegmentedControlStatus,
  type SegmentedControlVariant,
  type SegmentedControlWidth,
  Text,
  type TextCase,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { Badge } from '#badge/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import type { SegmentedControlOption, SegmentedControlProps } from './types.ts';

type SegmentedControlItemProps = Pick<BoxProps, 'onPress' | 'onLayoutChanged'> & {
  item: SegmentedControlOption;
  size: NonNullable<SegmentedControlProps['size']>;
  mergedVariant: SegmentedControlVariant;
  textCase: TextCase;
  isSelected: boolean;
  zIndex: number;
  itemsLength: number;
  controlsWidth: SegmentedControlWidth;
  testId: string;
};

const Option = ({
  theme: { core, segmentedControl: theme },
  item: { text, icon, badgeLabel, accessibility },
  size,
  mergedVariant,
  textCase,
  isSelected,
  zIndex,
  itemsLength,
  controlsWidth,
  testId,
  ...props
}: SegmentedControlItemProps & { theme: WithTheme<'segmentedControl'> }) => {
  const { status, handlers } = useControlStatus();
  const pointed: SegmentedControlStatus = status === 'hover' ? 'hover' : 'default'; // a touch is answered by the highlight
  const colors = mergedVariant[isSelected ? 'selected' : pointed];

  const measures = theme.sizes[size];
  const { badgeOnTheLeft } = theme.layoutNuances;
  const { touchTarget } = core.elementSize[size];
  const badge = badgeLabel && <Badge.Number {...measures.badge} {...colors.badge} label={badgeLabel} accessibilityLabel={badgeLabel} />;
  return (
    <Box
      {...handlers}
      {...props}
      testID={testId}
      hitSlop={{ top: touchTarget, bottom: touchTarget }}
      accessibility={{ accessibilityRole: 'tab', accessibilityState: { selected: isSelected }, ...accessibility }}
      styles={{
        alignItems: 'center',
        justifyContent: 'center',
        zIndex,
        ...(controlsWidth === 'full' ? { width: `${100 / itemsLength}%` } : { flexShrink: 1 }),
      }}
      sx={{
        ...measures.item[controlsWidth][text ? 'multipleElements' : 'onlyIcon'],
        gap: measures.contentGap,
        br: measures.container.br,
        bg: !isSelected && pointed === 'hover' ? colors.container.bg : 'transparent',
      }}
    >
      {icon && <ComposedElement {...measures.icon} icon={icon} fill={colors.icon.fill} />}
      {!badgeOnTheLeft && badge}
      {text && (
        <Text
          {...measures.text}
          {...colors.text}
          selectable={false}
          numberOfLines={1}
          styles={{ flexShrink: 1, textTransform: core.typography.textCase[textCase] }}
        >
          {text}
        </Text>
      )}
      {badgeOnTheLeft && badge}
    </Box>
  );
};

/** One option of a segmented control. */
export const SegmentedControlItem = withTheme('segmentedControl')(Option);
