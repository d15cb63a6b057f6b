import { putDeclarations } from './css.ts';
import type { NativeEntries } from './NativeEntries.ts';
import type { NativeStyle } from './types.ts';

/** The steps of an animation, as an animated view takes them for its `animationName`. */
export const keyframes = (texts: TemplateStringsArray, ...values: readonly (string | number)[]): Record<string, NativeStyle> => {
  const steps = String.raw({ raw: texts }, ...values).matchAll(/([^{}]+)\{([^{}]*)\}/g);
  return Object.fromEntries(
    Array.from(steps, ([, name = '', declarations = '']) => {
      const entries: NativeEntries = {};
      putDeclarations(entries, declarations);
      return [name.trim(), entries];
    }),
  );
};

/** A component for a page's own style sheet: a phone has none, so that it draws nothing. */
export const createGlobalStyle =
  (_texts: TemplateStringsArray, ..._values: readonly unknown[]) =>
  () =>
    null;
