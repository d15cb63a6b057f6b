/*
 * Ties the chevron of a select field to the popup with its options. The owner holds the open
 * state: a press asks for the opposite through setVisible, and closing the popup asks for false.
 * The new isVisible then turns the chevron, colours its frame and shows the list.
 */
import { Box, type BoxHandle, useSpringValueReaction, useValueChangeReaction } from '@component-factory/base';
import { useRef } from 'react';
import { ResponsiveContextualPopup } from '#contextual-popup/index.ts';
import type { PopperHandle } from '#popper/index.ts';
import { keepsFocus } from '../parts/mouse';
import { SelectList } from '../select/SelectList.tsx';
import type { SelectListProps, SelectOption } from '../select/types.ts';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { Action } from './Action.tsx';

export type SelectElementProps = SelectListProps & {
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  selectedItems: readonly SelectOption[];
};

/**
 * With clamp the spring stops at its target, so the chevron does not swing past 0 or 180 degrees.
 */
const TURN = { tension: 260, friction: 32, clamp: true };
/**
 * Suppresses the chevron that Action would add, since the turning one is passed as its icon.
 */
const hidden = () => null;

/** A chevron that opens the options of a select field. */
export const SelectElement = ({ isVisible, setVisible, selectedItems, ...list }: SelectElementProps) => {
  const { themeSnapshot, rawProps } = useInputFieldContext();
  const { actionElementSelectorIcon: Chevron } = themeSnapshot.elements;
  const anchor = useRef<BoxHandle>(null);
  const popper = useRef<PopperHandle>(null);
  const turn = useSpringValueReaction(isVisible ? 180 : 0, { config: TURN });
  const rotate = turn.to([0, 180], ['0deg', '180deg']);
  // A different number of options or chosen items can change the size of the popup or the place of
  // its anchor, so an open popup is positioned again. Only the counts are watched, not which items
  // they are.
  useValueChangeReaction([list.options?.length, selectedItems.length], () => {
    if (isVisible) void popper.current?.update();
  });
  return (
    <Box ref={anchor}>
      <Action
        selector={hidden}
        icon={(look) => (
          <Box.Animated style={{ transform: [{ rotate }] }}>
            <Chevron {...look} />
          </Box.Animated>
        )}
        backgroundColor={isVisible ? 'color_01.80' : undefined}
        onPress={() => setVisible(!isVisible)}
      />
      <ResponsiveContextualPopup
        label={rawProps.label ?? rawProps.placeholder}
        visible={isVisible}
        onClose={() => setVisible(false)}
        anchorRef={anchor}
        popperRef={popper}
      >
        <Box {...keepsFocus} styles={{ width: '100%' }}>
          <SelectList {...list} />
        </Box>
      </ResponsiveContextualPopup>
    </Box>
  );
};
