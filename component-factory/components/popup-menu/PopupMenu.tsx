import { Box, type StyleRecord, useScrollTo, withTheme, type WithTheme } from '@component-factory/base';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Popper, type PopperHandle, type PopperProps } from '#popper-bubble/index.ts';
import { PopupMenuItem, type PopupMenuItemData } from './PopupMenuItem.tsx';

export type PopupMenuHandle = Pick<PopperHandle, 'show' | 'hide'> & { setActiveItem: (index?: number) => void };

export type PopupMenuProps = Pick<
  PopperProps,
  | 'anchorRef'
  | 'placement'
  | 'visible'
  | 'zIndex'
  | 'measurementConfig'
  | 'spaceHorizontal'
  | 'spaceFromAnchor'
  | 'position'
  | 'onCloseRequest'
> & {
  ref?: Ref<PopupMenuHandle>;
  items: readonly PopupMenuItemData[];
  /** Leaves the selection to the caller. */
  onPress?: (index: number, content: string) => void;
  hideOnClick?: boolean;
  initialSelectedIndex?: number;
  dimensions?: Pick<StyleRecord, 'width' | 'height'>;
  /** In place of the height that `dimensions` allow. */
  popupMenuHeight?: Pick<StyleRecord, 'maxHeight'>;
  /** Stands in an empty menu. */
  emptyFilterContent?: ReactNode;
  styles?: StyleRecord;
  showScrollBar?: boolean;
};

const Menu = ({
  theme: { popupMenu },
  ref,
  items,
  onPress,
  hideOnClick = true,
  initialSelectedIndex,
  dimensions,
  popupMenuHeight,
  emptyFilterContent,
  styles,
  showScrollBar = false,
  spaceFromAnchor,
  ...popper
}: PopupMenuProps & { theme: WithTheme<'popupMenu'> }) => {
  const bubble = useRef<PopperHandle>(null);
  const [selectedIndex, setActiveItem] = useState(initialSelectedIndex);
  const { scrollViewRef, activeItemRef } = useScrollTo({ align: 'smart' });
  const hide = () => bubble.current?.hide();
  useImperativeHandle(ref, () => ({ setActiveItem, hide, show: () => bubble.current?.show() }), []);

  const choose = (index: number, content: string) => {
    if (onPress) onPress(index, content);
    else setActiveItem(index === selectedIndex ? undefined : index);
    if (hideOnClick) hide();
  };
  return (
    <Popper
      {...popper}
      ref={bubble}
      spaceFromAnchor={spaceFromAnchor || popupMenu.spaceFromAnchor}
      animation={{ type: 'fade-in-out', duration: popupMenu.animationDuration }}
    >
      <Box
        styles={{
          flexShrink: 1,
          ...styles,
          ...popupMenu.container,
          ...dimensions,
          maxHeight: popupMenuHeight ? popupMenuHeight.maxHeight : dimensions?.height,
        }}
      >
        <Box ref={scrollViewRef} scroll={{ direction: 'vertical', showScrollBar }}>
          {items.length === 0 && emptyFilterContent}
          {items.map((item, index) => (
            <PopupMenuItem
              // oxlint-disable-next-line react/no-array-index-key -- entries have no name of their own
              key={`popupMenuItem-${index}`}
              item={item}
              index={index}
              selected={index === selectedIndex}
              onPress={choose}
              activeItemRef={activeItemRef}
            />
          ))}
        </Box>
      </Box>
    </Popper>
  );
};

/** A list of choices beside an element. */
export const PopupMenu = withTheme('popupMenu')(Menu);
