/*
 * Draws one row of the callout's menu. `useControlStatus` turns `disabled`, `selected` and the
 * user's interaction into a status and the handlers that feed it; the status, mapped by
 * `statusOf`, picks the colours from the theme's appearance. Sizes come from the theme too and
 * don't depend on the status.
 */
import {
  Box,
  type CalloutAppearance,
  type CalloutStatus,
  type ImageProps,
  type InteractionStatus,
  useThemeComponents,
} from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { Typography } from '#typography/index.ts';

export type CalloutItemData = {
  iconSource?: ImageProps['source'];
  title: string;
  disabled?: boolean;
  /**
   * Affects the status and is also announced to screen readers.
   */
  selected?: boolean;
  onPress?: () => void;
};

/**
 * The callout's theme has fewer looks than there are interaction statuses, so these three borrow
 * the hover look and the rest serve as keys unchanged.
 */
const statusOf = (status: InteractionStatus): CalloutStatus =>
  status === 'focused' || status === 'selectedHover' || status === 'selectedPressed' ? 'hover' : status;

/** One action. */
export const CalloutItem = ({
  iconSource,
  title,
  disabled = false,
  selected = false,
  onPress,
  appearance,
  isLastItem,
}: CalloutItemData & { appearance: CalloutAppearance; isLastItem: boolean }) => {
  const { callout } = useThemeComponents();
  // The theme's entry may be absent, and the sizes and appearances below are read without a
  // further check.
  if (!callout) throw new Error('Callout or transition theme missing');
  const { status, handlers } = useControlStatus({ disabled, selected });
  const { listItem, listItemInnerContainer, titleMargin, textAppearance } = callout.size;
  // `divider` holds border styles rather than a status look, so it is split off before `looks` is
  // indexed by status.
  const { divider, ...looks } = callout.appearances[appearance];
  const { icon, content, typographyColorToken } = looks[statusOf(status)];
  return (
    <Box styles={{ width: '100%', ...listItem, backgroundColor: content.backgroundColor }}>
      <Box
        {...handlers}
        disabled={disabled}
        onPress={onPress}
        accessibility={{ accessibilityRole: 'button', accessibilityState: { disabled, selected } }}
        styles={{ width: '100%', ...listItemInnerContainer, ...divider, borderBottomWidth: isLastItem ? 0 : 1 }}
      >
        <ComposedElement size="small" icon={{ source: iconSource, svgProps: icon }} />
        <Typography
          appearance={textAppearance}
          colorToken={typographyColorToken}
          numberOfLines={2}
          styles={{ marginLeft: titleMargin, flexShrink: 1 }}
        >
          {title}
        </Typography>
      </Box>
    </Box>
  );
};
