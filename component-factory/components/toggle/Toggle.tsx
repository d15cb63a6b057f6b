import { type BoxProps, Touchable } from '@component-factory/base';
import { nativeStyles, type ToggleSelectors, useToggleLook } from './toggleLook.ts';

export type ToggleProps = Omit<BoxProps, 'styles'> & ToggleSelectors;

/** The area that is pressed. */
export const Toggle = ({ variant, size, status, options, ...props }: ToggleProps) => {
  const { container } = useToggleLook({ variant, size, status, options }, 'Toggle');
  return <Touchable {...props} styles={{ alignItems: 'center', justifyContent: 'center', ...nativeStyles(container) }} />;
};
