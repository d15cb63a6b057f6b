import {
  type ButtonAppearance,
  type ButtonMeasures,
  type ButtonRecord,
  type ButtonState,
  type ButtonStatus,
  type ElementSizeKey,
  ElementSizeKeys,
  type SurfaceVariant,
  type WithTheme,
} from '@component-factory/base';
import { minBy } from 'es-toolkit';

/** What every part of a button is told. */
export type ButtonPartProps = {
  theme: WithTheme<'button'>;
  buttonSize: ElementSizeKey;
  buttonVariant: SurfaceVariant;
  buttonAppearance: ButtonAppearance;
  buttonStatus: ButtonStatus;
};

/** A size that the brand lacks takes the nearest that it has. */
export const measuresOf = ({ size }: ButtonRecord, key: ElementSizeKey): ButtonMeasures | undefined => {
  const sizes: Partial<Record<ElementSizeKey, ButtonMeasures>> = size;
  const distance = (other: ElementSizeKey) => Math.abs(ElementSizeKeys.indexOf(other) - ElementSizeKeys.indexOf(key));
  return sizes[key] ?? sizes[minBy(Object.keys(sizes) as ElementSizeKey[], distance) ?? key];
};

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
