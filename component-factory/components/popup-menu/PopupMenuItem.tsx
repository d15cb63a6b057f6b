import {
  Box,
  type BoxHandle,
  type BoxProps,
  type InteractionStatus,
  type PopupMenuStatus,
  useThemeComponents,
} from '@component-factory/base';
import type { ReactElement, Ref } from 'react';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { DividerLine } from '#divider-line/index.ts';
import { Typography, type TypographyProps } from '#typography/index.ts';

type ItemIcon = Pick<ComposedElementProps, 'icon' | 'size'>;

export type PopupMenuItemData = {
  /** A text makes a row that can be chosen; an element stands by itself. */
  content: string | ReactElement;
  /** For the label and the description. */
  props?: TypographyProps;
  description?: string;
  leftIcon?: ItemIcon;
  rightIcon?: ItemIcon;
  /** A line under the row. */
  divider?: boolean;
  accessibility?: BoxProps['accessibility'];
  /** The menu itself tells of presses. */
  onPress?: never;
};

type RowProps = {
  item: PopupMenuItemData;
  index: number;
  selected: boolean;
  onPress: (index: number, content: string) => void;
  /** Receives the selected row. */
  activeItemRef?: Ref<BoxHandle>;
};

const statusOf = (touched: InteractionStatus, selected: boolean): PopupMenuStatus => {
  if (touched === 'pressed' || touched === 'hover') return touched;
  if (touched === 'focused') return 'hover';
  return selected ? 'selected' : 'default';
};

const Row = ({ item, index, selected, onPress, activeItemRef, label }: RowProps & { label: string }) => {
  const { popupMenu } = useThemeComponents();
  if (!popupMenu) throw new Error('PopupMenu theme missing');
  const { status, handlers } = useControlStatus();
  const { defaults, status: looks } = popupMenu.item;
  const look = looks[statusOf(status, selected)];

  const icon = (side: 'leftIcon' | 'rightIcon') => {
    const given = item[side];
    if (!given) return null;
    const { size, container, mode } = defaults[side];
    return (
      <ComposedElement
        {...given}
        icon={{ ...given.icon, svgProps: { ...given.icon?.svgProps, ...look.icon.svgProps } }}
        size={given.size ?? size}
        container={{ styles: { ...container.styles, justifyContent: 'flex-start' } }}
        mode={mode}
      />
    );
  };
  return (
    <Box
      {...handlers}
      ref={selected ? activeItemRef : undefined}
      onPress={() => onPress(index, label)}
      accessibility={{ accessibilityRole: 'button', accessibilityState: { selected }, ...item.accessibility }}
      styles={{ alignItems: item.description ? 'flex-start' : 'center', ...defaults.container, ...look.container }}
    >
      {icon('leftIcon')}
      <Box styles={{ flexDirection: 'column', flexGrow: 1, flexShrink: 1 }}>
        <Typography {...item.props} {...defaults.text} {...look.text}>
          {label}
        </Typography>
        {item.description && (
          <Typography {...item.props} {...defaults.description} {...look.description}>
            {item.description}
          </Typography>
        )}
      </Box>
      {icon('rightIcon')}
    </Box>
  );
};

/** One entry of a menu. */
export const PopupMenuItem = (props: RowProps) => {
  const { content, divider } = props.item;
  if (typeof content !== 'string') return content;
  return (
    <>
      <Row {...props} label={content} />
      {divider && <DividerLine />}
    </>
  );
};
