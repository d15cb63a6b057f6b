/*
 * Keeps style templates unevaluated until an element's properties and theme are known. css stores
 * the pieces, and fragmentStyle walks them in order: text gathers in a buffer, functions are
 * called, and lists and inner fragments are written in place. Declarations are read only when the
 * buffer is emptied, so one may be pieced together from several values.
 */
import type { DesignSystemTheme } from '#theme/types.ts';
import { convertText } from './convertText.ts';
import { putStyles } from './cssToNativeStyle.ts';
import { type NativeEntries, putEntries } from './NativeEntries.ts';
import type { NativeStyle, StyleRecord } from './types.ts';

export type StyledInputs<P> = P & { theme: DesignSystemTheme };
/** What may stand in a style template; nothing, false and true add nothing. */
export type Interpolation<P> =
  | string
  | number
  | boolean
  | null
  | undefined
  | StyleRecord
  | StyleFragment<P>
  | readonly Interpolation<P>[]
  | ((props: StyledInputs<P>) => Interpolation<P>);

/** Style-sheet declarations that may depend on the properties of the element that they are given to. */
export class StyleFragment<P = object> {
  constructor(
    readonly texts: readonly string[],
    readonly values: readonly Interpolation<P>[],
  ) {}
}

export const css = <P = object>(texts: TemplateStringsArray, ...values: Interpolation<P>[]): StyleFragment<P> =>
  new StyleFragment(texts, values);

const toCamelCase = (name: string) => name.replace(/-([a-z])/g, (_, letter: string) => letter.toUpperCase());

export const putDeclarations = (entries: NativeEntries, text: string): void => {
  // Notes go first, since they may hold colons or braces. A nested block goes with its selector
  // back to the last semicolon, so a declaration before it needs its own.
  const plain = text.replace(/\/\*[^]*?\*\//g, '').replace(/[^;{}]*\{[^{}]*\}/g, '');
  for (const declaration of plain.split(';')) {
    const colon = declaration.indexOf(':');
    if (colon > 0) putEntries(entries, convertText(toCamelCase(declaration.slice(0, colon).trim()), declaration.slice(colon + 1).trim()));
  }
};

/** The native styles of a fragment for an element with these properties. */
export const fragmentStyle = <P>(fragment: StyleFragment<P>, props: StyledInputs<P>): NativeStyle => {
  const entries: NativeEntries = {};
  let text = '';
  const write = (value: Interpolation<P>): void => {
    if (typeof value === 'function') write(value(props));
    else if (value instanceof StyleFragment) writeFragment(value);
    else if (Array.isArray(value)) value.forEach(write);
    else if (typeof value === 'string' || typeof value === 'number') text += String(value);
    else if (typeof value === 'object' && value !== null) {
      // Text gathered so far must land before the record, or the earlier declarations would
      // override it; a record can therefore stand only between whole declarations.
      putDeclarations(entries, text);
      text = '';
      putStyles(entries, value);
    }
  };
  const writeFragment = ({ texts, values }: StyleFragment<P>): void =>
    texts.forEach((part, index) => {
      text += part;
      // There is one more text than there are values, so the last round writes undefined, which
      // adds nothing.
      write(values[index]);
    });
  writeFragment(fragment);
  putDeclarations(entries, text);
  return entries;
};
