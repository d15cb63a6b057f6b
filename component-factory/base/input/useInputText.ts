import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { alignCaret, applyEdit, type Edit, type Selection } from '#masks/applyEdit.ts';
import { createMask } from '#masks/createMask.ts';
import { maskedValues } from '#masks/resolveMask.ts';
import type { MaskDefinition } from '#masks/types.ts';
import { useTheme } from '#theme/access/useTheme.ts';
import { useStateEffect } from '#tools/useStateEffect.ts';
import { useSyncedState } from '#tools/useSyncedState.ts';
import { useValueChangeReaction } from '#tools/useValueChangeReaction.ts';
import type { InputChange } from './changeOf.ts';
import type { ChangeSource, InputProps, MaskHelpers } from './types.ts';

type InputTextOptions = Pick<InputProps, 'value' | 'defaultValue' | 'onChange' | 'onRefused'> & { mask?: MaskDefinition };
type InputState = {
  /** The text, in its mask's notation. */
  content: string;
  /** Given to the platform with the next drawing. */
  selection?: Selection;
};

const PLAIN = createMask({ mask: 'length', characters: Number.POSITIVE_INFINITY });
const caretAt = (position: number): Selection => ({ start: position, end: position });

/** The text of an input: what its mask makes of the customer's edits and of the values that the app hands over. */
export function useInputText({ mask: definition, value, defaultValue, onChange, onRefused }: InputTextOptions) {
  const [stableDefinition] = useSyncedState(definition);
  const language = useTheme()?.locale.default.startsWith('en') ? 'en' : 'pt';
  const mask = useMemo(() => (stableDefinition ? createMask(stableDefinition, language) : PLAIN), [stableDefinition, language]);
  const isMasked = mask !== PLAIN;

  const state = useStateEffect<InputState>({ content: mask.read(value ?? defaultValue) }, { syncState: true });
  const selection = useRef<Selection>(undefined);
  /** Where the platform had the caret before the mask moved it; it may still tell of that. */
  const movedCaret = useRef<number>(undefined);
  /** What the platform told last, unless the text was changed here since. Further keys may edit it before the mask's text is drawn. */
  const told = useRef<Edit['told']>(undefined);
  /** A change that was reported, with the value that its owner gave by then. */
  const report = useStateEffect<{ given: InputProps['value']; isLate: boolean } | undefined>(undefined);

  const toReport = (content: string) => [mask.unmasked(content), isMasked ? mask.display(content) : undefined] as const;
  const write = (content: string, source?: ChangeSource) => {
    selection.current = undefined;
    told.current = undefined;
    state.value = { content };
    if (!source) return;
    report.value = { given: value, isLate: false };
    onChange?.(...toReport(content), source);
  };
  const select = (next: Selection) => {
    selection.current = next;
    state.value = { ...state.value, selection: next };
  };

  useValueChangeReaction(mask, (next, previous) => write(next.read(previous?.display(state.value.content))));
  const isShown = (given: InputProps['value']) => {
    const { content } = state.value;
    const unmasked = mask.unmasked(content);
    return given === mask.display(content) || given === unmasked || mask.unmasked(mask.read(given)) === unmasked;
  };
  useLayoutEffect(() => {
    if (!report.value) return;
    const { given, isLate } = report.value;
    const isRefused = value !== undefined && !isShown(value);
    // An owner may hear of it one drawing later.
    if (isRefused && given === value && !isLate) {
      report.value = { given, isLate: true };
      state.value = { ...state.value };
      return;
    }
    report.value = undefined;
    if (!isRefused) return;
    // An owner may hold nothing yet for a lone "0" or half a date.
    const kept = mask.read(value);
    if (isMasked && !mask.typed(kept) && !mask.typed(state.value.content)) return;
    write(kept);
    onRefused?.(...toReport(kept));
  });
  useValueChangeReaction(value, (next) => {
    if (!isShown(next)) write(mask.read(next));
  });
  const drawn = state.value;
  useEffect(() => {
    // From here on the caret is the customer's again, unless the next key has already placed it.
    if (drawn.selection && state.value === drawn) state.value = { content: drawn.content };
  });

  const edit = (text: string, { caret, isForwards, isUndo }: InputChange = {}) => {
    const { content } = state.value;
    if (!isMasked) return write(text, 'input');
    // The platform replays its own edits on a text that the mask has changed since.
    if (isUndo) return write(content);

    const edited = applyEdit(mask, content, { text, caret, isForwards, selection: selection.current, told: told.current });
    const shown = mask.display(edited.content);
    const isMoved = shown !== text || edited.caret !== caret;
    if (shown !== mask.display(content)) write(edited.content, 'input');
    else state.value = { content: edited.content };
    const surplus = mask.strip(text.slice(caret)).length - mask.strip(shown.slice(edited.caret)).length;
    const added = text.length - (told.current?.text ?? shown).length;
    const refused = edited.content === content ? Math.max((told.current?.refused ?? 0) + added, 0) : 0;
    told.current = caret === undefined || text === shown ? undefined : { text, caret, surplus, refused };
    if (isMoved) select(caretAt(edited.caret));
    else selection.current = caretAt(edited.caret);
    movedCaret.current = isMoved ? caret : undefined;
  };

  /** Tidies the text up once the input is left. */
  const settle = () => {
    const { content } = state.value;
    const settled = mask.settle(content);
    if (settled !== content) write(settled, mask.unmasked(settled) === mask.unmasked(content) ? undefined : 'input');
  };

  const noteSelection = (next: Selection) => {
    if (next.start !== next.end) told.current = undefined;
    else if (told.current) told.current.caret = next.start;
    if (next.start !== movedCaret.current) selection.current = next;
    movedCaret.current = undefined;
  };

  const maskHelpers: MaskHelpers = {
    get maskedModelValues() {
      return maskedValues(mask, state.value.content);
    },
    resolve: (text) => maskedValues(mask, mask.read(text)),
    updateCursor: (position) => select(caretAt(position)),
    alignCursor: () => {
      const shown = mask.display(state.value.content);
      select(caretAt(alignCaret(mask, shown, selection.current?.end ?? shown.length)));
    },
  };

  const isGiven = !isMasked && value !== undefined && report.value?.given !== value;
  return {
    shown: isGiven ? String(value) : mask.display(state.value.content),
    selection: state.value.selection,
    maskHelpers: isMasked ? maskHelpers : undefined,
    getValue: () => mask.unmasked(state.value.content),
    setValue: (text: string, source?: ChangeSource) => write(mask.read(text), source),
    select,
    edit,
    settle,
    noteSelection,
  };
}
