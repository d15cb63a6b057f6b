import { clamp } from 'es-toolkit';
import type { Mask } from './types.ts';

export type Selection = { start: number; end: number };
export type Edit = {
  /** The whole text after the edit. */
  text: string;
  /** Where the caret stands after it, if known. */
  caret?: number;
  /** What was selected before it, if known. */
  selection?: Selection;
  /** The character behind the caret was deleted, not the one before it. */
  isForwards?: boolean;
  /** What the platform told last, before the mask changed it. */
  told?: {
    text: string;
    caret: number;
    /** How many more digits and marks stand behind its caret than behind the shown one: -1 after a comma that can't be deleted. */
    surplus: number;
    /** So many characters before its caret were refused. Deleting them changes nothing. */
    refused: number;
  };
};
type Replacement = { start: number; end: number; typed: string };

/** What the edit replaced, told by caret and selection as long as they fit the texts. */
function bySelection(shown: string, { text, caret, selection }: Edit): Replacement | undefined {
  if (caret === undefined || !selection) return undefined;
  const start = Math.min(selection.start, caret);
  const kept = Math.min(shown.length - selection.end, text.length - caret);
  const end = shown.length - kept;
  const fits =
    kept >= 0 && start <= end && shown.slice(0, start) === text.slice(0, start) && shown.slice(end) === text.slice(text.length - kept);
  return fits ? { start, end, typed: text.slice(start, text.length - kept) } : undefined;
}

/** What the edit replaced, told by the texts alone; a text that is neither longer nor shorter in one place is all new. */
function byTexts(shown: string, { text }: Edit): Replacement {
  const shorter = Math.min(shown.length, text.length);
  let start = 0;
  while (start < shorter && shown[start] === text[start]) start++;
  let kept = 0;
  while (kept < shorter - start && shown.at(-1 - kept) === text.at(-1 - kept)) kept++;

  const [end, typedEnd] = [shown.length - kept, text.length - kept];
  return start < end && start < typedEnd
    ? { start: 0, end: shown.length, typed: text }
    : { start, end, typed: text.slice(start, typedEnd) };
}

/** The position in a shown text that so many characters of the content stand behind; never one behind a separator. */
function caretBefore(mask: Mask, shown: string, behind: number): number {
  let caret = shown.length;
  while (caret > 0 && mask.strip(shown.slice(caret - 1)).length <= behind) caret--;
  return caret;
}

/** The nearest position where a key puts its character where it is expected. */
export const alignCaret = (mask: Mask, shown: string, position: number): number =>
  caretBefore(mask, shown, mask.strip(shown.slice(position)).length);

const isKey = ({ start, end, typed }: Replacement) => end - start + typed.length === 1;

/** What an edit replaced. Keys that are pressed before the platform draws the shown text still edit the one that it told last. */
function replacementOf(mask: Mask, shown: string, edit: Edit): Replacement | undefined {
  const { told } = edit;
  const selected = bySelection(shown, edit);
  const drawn = edit.text === shown ? undefined : (selected ?? byTexts(shown, edit));
  const late =
    told && edit.text && told.text !== edit.text && bySelection(told.text, { ...edit, selection: { start: told.caret, end: told.caret } });
  // By texts alone, a late deletion can look like that of a separator.
  if (!late || !isKey(late) || (drawn && (selected || drawn.typed) && isKey(drawn))) return drawn;

  const place = (position: number) => caretBefore(mask, shown, mask.strip(told.text.slice(position)).length - told.surplus);
  const [start, end] = [place(late.start), place(late.end)];
  if (!late.typed && told.refused) return { start: end, end, typed: '' };
  // A deletion counts even if it met a separator.
  return { start: late.typed ? start : clamp(end - 1, 0, start), end, typed: late.typed };
}

/** Lets a mask take an edit of its text over, or refuse it, and places the caret. */
export function applyEdit(mask: Mask, content: string, edit: Edit): { content: string; caret: number } {
  const shown = mask.display(content);
  const replacement = replacementOf(mask, shown, edit);
  if (!replacement) return { content, caret: edit.caret ?? shown.length };

  const { start, end, typed } = replacement;
  const before = start === shown.length ? content : mask.strip(shown.slice(0, start));
  let removed = mask.strip(shown.slice(start, end));
  let after = mask.strip(shown.slice(end));
  if (edit.isForwards && !removed) [removed, after] = [after.slice(0, 1), after.slice(1)];
  const changed = mask.change(content, { before, removed, typed, after });

  // What can't be deleted is stepped over.
  const isSteppedBack = changed === undefined && !typed && !edit.isForwards;
  const next = changed ?? content;
  return { content: next, caret: caretBefore(mask, mask.display(next), after.length + (isSteppedBack ? removed.length : 0)) };
}
