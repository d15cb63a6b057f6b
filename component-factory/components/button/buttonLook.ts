import {
  type ButtonAppearance,
  type ButtonMeasures,
  type ButtonRecord,
  type ButtonState,
  type ButtonStatus,
  type ElementSizeKey,
  type SurfaceVariant,
  type WithTheme,
} from '@component-factory/base';
import { nearestSize } from '#look/index.ts';

/** What every part of a button is told. */
export type ButtonPartProps = {
  theme: WithTheme<'button'>;
  buttonSize: ElementSizeKey;
  buttonVariant: SurfaceVariant;
  buttonAppearance: ButtonAppearance;
  buttonStatus: ButtonStatus;
};

export const measuresOf = ({ size }: ButtonRecord, key: ElementSizeKey): ButtonMeasures | undefined => nearestSize(size, key);

/** A state without a look of its own shows the usual one; a brand without buttons for its own colour shows those for dark surfaces. */
export const stateOf = ({
  theme,
  buttonVariant,
  buttonAppearance,
  buttonStatus,
}: Omit<ButtonPartProps, 'buttonSize'>): ButtonState | undefined => {
  const { variants } = theme.button;
  const states = (variants[buttonVariant] ?? variants.dark)?.[buttonAppearance];
  return states?.[buttonStatus] ?? states?.default;
};
