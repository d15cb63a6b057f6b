/*
 * Shows options in a virtual list, inside a card or, on phones and tablets, a plain box. The props
 * travel to the rows as `extraData`, and SelectItem adds to each option its state and handlers
 * before `renderItem` draws it. Whoever moves the highlight notes it in the shared
 * `highlightOrigin`, which decides whether the list scrolls after it.
 */
import { Box, FlatList, type FlatListHandle, type FlatListItem, useDevice, useValueChangeReaction } from '@component-factory/base';
import { type ReactNode, useRef, useState } from 'react';
import type { SelectListProps, SelectOption } from './types.ts';

const GAP = 8;

/** A card on laptops; elsewhere the list stands in a drawer. */
const SelectListContainer = ({ children }: { children: ReactNode }) => {
  const isInDrawer = useDevice().is(['mobile', 'tablet']);
  if (isInDrawer) return <Box styles={{ width: '100%', paddingHorizontal: 12 }}>{children}</Box>;
  return (
    <Box
      sx={{ borderColor: 'color_01.80', shadow: 'shadow_03' }}
      styles={{
        width: '100%',
        flexDirection: 'column',
        padding: 12,
        backgroundColor: '#fff',
        borderRadius: 12,
        borderWidth: 1,
        borderStyle: 'solid',
      }}
    >
      {children}
    </Box>
  );
};

type ItemProps = { option: SelectOption; index: number; list: SelectListProps };

const SelectItem = ({ option, index, list }: ItemProps) => {
  const { renderItem, isSelected, highlightedIndex, highlightMatches, highlightOrigin } = list;
  if (!renderItem) return null;
  // Without `onPress` and `onPointerEnter` this row can be neither chosen nor highlighted by the
  // mouse.
  if (option.type === 'no-results') return renderItem({ ...option, index });
  return renderItem({
    ...option,
    index,
    selected: isSelected(option),
    highlighted: index === highlightedIndex,
    highlightIndices: highlightMatches ? option.highlightIndices : undefined,
    onPress: () => list.handleOnChangeSelection(option),
    onPointerEnter: () => {
      // Keeps the list from scrolling on this change, which would move the rows away under the
      // pointer.
      highlightOrigin.current = 'mouse';
      list.setHighlightedIndex(index);
    },
  });
};

/**
 * Defined outside the component, so it stays the same function between renders; what changes
 * reaches it through `extraData`.
 */
const drawItem = ({ item, index, extraData }: FlatListItem<SelectOption, SelectListProps>) => (
  <SelectItem option={item} index={index} list={extraData} />
);

/** The options of a select field. The list follows a highlight that the keyboard moves. */
export const SelectList = (props: SelectListProps) => {
  const {
    options = [],
    highlightedIndex,
    highlightOrigin,
    searchQuery,
    popupHeight = 320,
    popupWidth = 320,
    estimatedItemSize = 48,
  } = props;
  const list = useRef<FlatListHandle>(null);
  // An estimate until the list reports its real height: 3 options give 3 * (48 + 8) = 168, while
  // 10 give 560, which `popupHeight` caps at 320.
  const [contentHeight, setContentHeight] = useState(options.length * (estimatedItemSize + GAP));
  const isInDrawer = useDevice().is(['mobile', 'tablet']);
  useValueChangeReaction(highlightedIndex, (index) => {
    if (index !== undefined && highlightOrigin.current === 'keyboard') list.current?.scrollToIndex({ index, scrollMode: 'if-needed' });
  });
  // New results are ordered best first, so the list goes back to its top.
  useValueChangeReaction(searchQuery, (query) => {
    if (query) list.current?.scrollTo({ offset: 0 });
  });
  const showSelected = () => {
    const index = options.findIndex(props.isSelected);
    // Index 0 is in view already, and -1 means that nothing is chosen.
    if (index > 0) list.current?.scrollToIndex({ index, scrollMode: 'if-needed' });
  };
  return (
    <SelectListContainer>
      <FlatList
        ref={list}
        data={options}
        extraData={props}
        renderItem={drawItem}
        onLoad={showSelected}
        keyExtractor={({ key }, index) => `${index}-${key}`}
        estimatedItemSize={estimatedItemSize}
        gap={GAP}
        height={Math.min(contentHeight, popupHeight)}
        onContentSizeChange={(_width, height) => setContentHeight(height)}
        width={isInDrawer ? '100%' : popupWidth}
      />
    </SelectListContainer>
  );
};
