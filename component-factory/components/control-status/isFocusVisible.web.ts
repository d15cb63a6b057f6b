import type { FocusEvent } from 'react-native';

/** A page focuses a control that is touched, too; the browser knows which focus is to be seen. */
export const isFocusVisible = ({ target }: FocusEvent): boolean =>
  (target as unknown as { matches: (selector: string) => boolean }).matches(':focus-visible');
