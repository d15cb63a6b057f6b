/*
 * Turns the props of a select field into those of an input field. The caller's options become
 * rows, `useSelection` tells which are chosen, and a search narrows the rows that the list in
 * `endElement` shows. Presses in the list, keys and the handle all end in `choose`, which updates
 * the selection and reports the change. The typed text and the search are separate states: closing
 * the list puts the text back to the choice, whatever was typed.
 */
import { useDevice, useValueChangeReaction } from '@component-factory/base';
import { type Ref, useImperativeHandle, useState } from 'react';
import { SelectElement } from '../elements/SelectElement.tsx';
import type { InputFieldProps } from '../types.ts';
import { composeOptions, type SelectExtractors, type SelectSource } from './composeOptions.ts';
import type { SelectListProps, SelectOption } from './types.ts';
import { useHighlight } from './useHighlight.ts';
import { type SelectionChange, useSelection } from './useSelection.ts';
import { useVisibleRows } from './useVisibleRows.ts';

export type SelectHandle = {
  show: () => void;
  hide: () => void;
  /** Chooses the row at this place of the list. */
  select: (position: number) => void;
};

export type SelectProps<S extends SelectSource> = InputFieldProps &
  SelectExtractors<S> &
  Pick<SelectListProps, 'renderItem' | 'highlightMatches' | 'popupHeight' | 'popupWidth'> & {
    options?: readonly S[];
    /** What the owner holds as chosen. */
    selection?: S | readonly S[];
    /**
     * True by default once a `multiSelectMode` is given. Either of the two turns off the default
     * of `searchable`.
     */
    multiselect?: boolean;
    /** How several chosen options are shown: on one line, or on up to five. */
    multiSelectMode?: 'ellipsis' | 'alignRight' | 'growVertically';
    /** Whether one can type to find an option, where there is a keyboard for it: on laptops. */
    searchable?: boolean;
    /** Choosing an option again removes it. */
    toggleSelection?: boolean;
    /** A closed list goes on searching for what is chosen. */
    persistSearch?: boolean;
    /** Shows `defaultValue` whatever is chosen. */
    forceDefaultValue?: boolean;
    onChangeSelection?: (change: SelectionChange) => void;
    api?: Ref<SelectHandle>;
  };

const MOST_LINES = 5;

/**
 * Makes a list of a single choice too. Undefined, null and an empty string count as no choice,
 * whereas 0 and false are kept as options.
 */
const toList = <S extends SelectSource>(selection?: S | readonly S[]): readonly S[] =>
  (Array.isArray(selection) ? selection : [selection]).filter((entry) => entry !== undefined && entry !== null && entry !== '');

/** The completion of what has been typed. */
const suggestionFor = (query: string, [first]: readonly SelectOption[]) =>
  query && first?.type === 'item' && first.value !== query && first.value.startsWith(query) ? first : undefined;

/** Makes a select field of an input field: gives it the properties with which it shows, searches and chooses options. */
export const useSelect = <S extends SelectSource>({
  options = [],
  selection,
  multiSelectMode,
  multiselect = multiSelectMode !== undefined,
  searchable = !multiselect && multiSelectMode === undefined,
  highlightMatches = true,
  toggleSelection = false,
  persistSearch = false,
  forceDefaultValue = false,
  keyExtractor,
  displayValueExtractor,
  searchValueExtractor,
  renderItem,
  popupHeight,
  popupWidth,
  onChangeSelection,
  api,
  ...field
}: SelectProps<S>): InputFieldProps => {
  const isTyped = useDevice().is(['laptop']) && searchable;
  const composed = composeOptions(options, toList(selection), { keyExtractor, displayValueExtractor, searchValueExtractor });
  // A single select keeps the last of several chosen options.
  const chosen = multiselect ? composed.chosen : composed.chosen.slice(-1);
  // The owner's selection counts as long as it gives at least one option and there is an
  // `onChangeSelection` to answer with; otherwise `useSelection` holds the choice itself.
  const choice = useSelection({ rows: composed.rows, chosen, multiselect, isOwned: chosen.length > 0 && onChangeSelection !== undefined });

  const [isVisible, setVisible] = useState(false);
  const [query, setQuery] = useState('');
  const [text, setText] = useState(String(field.value ?? choice.text));
  // `persistSearch` can leave a query behind even in a field that isn't searchable, which must go
  // on showing all its rows.
  const rows = useVisibleRows(composed.rows, searchable ? query : '');
  // The comparison is case-sensitive: "An" suggests "Ana" when that is the first row, "an"
  // doesn't.
  const suggestion = suggestionFor(query, rows);
  const { highlight, move } = useHighlight(rows, choice.isSelected);
  const { highlightedIndex, setHighlightedIndex } = highlight;

  const showChoice = () => setText(choice.text);
  useValueChangeReaction([choice.text, multiselect], showChoice);
  useValueChangeReaction(isVisible, () => {
    if (isVisible) return;
    setHighlightedIndex(undefined);
    setQuery((persistSearch && choice.items[0]?.value) || '');
    showChoice();
  });

  // Ignores undefined and the row for an empty search, so callers may pass a missing suggestion or
  // a position outside the list.
  const choose = (option?: SelectOption) => {
    if (option?.type !== 'item') return;
    const change = toggleSelection ? choice.toggle(option) : choice.add(option);
    // Removing the choice of a single select empties the search and leaves the list open for
    // another one. Any other choice there closes it, while a multiselect stays open.
    if (!multiselect && change.action === 'remove') setQuery('');
    else if (!multiselect) setVisible(false);
    onChangeSelection?.(change);
  };
  const pressKey = (key: string) => {
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      setVisible(true);
      // The first arrow key lands on the chosen row, or on row 0 without one. With 5 rows and the
      // last chosen, the first ArrowDown gives 4 and the next (4 + 1 + 5) % 5 = 0.
      move(key === 'ArrowDown' ? 1 : -1);
    }
    if (key === 'ArrowRight') choose(suggestion);
    if (key === 'Enter' && isVisible && highlightedIndex !== undefined) choose(rows[highlightedIndex]);
  };
  // Has no dependency list, so the handle is renewed with each render and `select` picks from the
  // current rows.
  useImperativeHandle(api, () => ({
    show: () => setVisible(true),
    hide: () => setVisible(false),
    select: (position) => choose(rows[position]),
  }));

  return {
    ...field,
    value: forceDefaultValue ? field.defaultValue : text,
    editable: isTyped,
    native: isTyped ? field.native : { ...field.native, pointerEvents: 'none' }, // a press goes to the field as a whole
    suggestionText: suggestion?.value,
    forceClearButtonState: searchable ? undefined : text !== '' || choice.items.length > 0,
    maxNumberOfLines: multiSelectMode === 'growVertically' ? MOST_LINES : field.maxNumberOfLines,
    onChange: (typed) => {
      setText(typed);
      // Emptying the text drops the choice as well, and the owner hears of that before
      // `field.onChange` runs.
      if (typed === '' && choice.items.length > 0) {
        const nothing = choice.reset();
        onChangeSelection?.(nothing);
      }
      field.onChange?.(typed);
    },
    onChangeValue: (typed, _masked, source) => {
      // Changes from another source than the input leave search, highlight and list as they are.
      if (source !== 'input') return;
      setQuery(typed);
      // Enter then takes the best match at once.
      setHighlightedIndex(0);
      if (isTyped && typed !== '') setVisible(true);
    },
    onPress: isTyped || field.readOnly ? undefined : () => setVisible(!isVisible),
    onKeyPress: field.readOnly ? undefined : pressKey,
    onClear: () => {
      setQuery('');
      field.onClear?.();
    },
    // The text is put back here too, because a list that is closed already gives the reaction to
    // `isVisible` nothing to react to.
    onBlur: () => {
      if (isTyped) setVisible(false);
      showChoice();
      field.onBlur?.();
    },
    endElement: (
      <SelectElement
        isVisible={isVisible}
        setVisible={setVisible}
        options={rows}
        selectedItems={choice.items}
        isSelected={choice.isSelected}
        handleOnChangeSelection={choose}
        renderItem={renderItem}
        searchQuery={query}
        highlightMatches={highlightMatches}
        {...highlight}
        popupHeight={popupHeight}
        popupWidth={popupWidth}
      />
    ),
  };
};
