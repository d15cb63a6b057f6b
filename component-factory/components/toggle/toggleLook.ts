import {
  type StyleRecord,
  type ToggleLook,
  type ToggleOption,
  type ToggleSize,
  type ToggleStatus,
  type ToggleVariant,
  useThemeComponents,
} from '@component-factory/base';

export type ToggleSelectors = { variant: ToggleVariant; size: ToggleSize; status: ToggleStatus; options: ToggleOption };

/** The toggle's look in one state; `part` names who asks for it. */
export function useToggleLook({ variant, size, status, options }: ToggleSelectors, part: string): ToggleLook {
  const { toggle } = useThemeComponents();
  if (!toggle) throw new Error(`${part} theme missing`);
  return toggle[variant][size][status][options];
}

export const nativeStyles = ({ root, native }: ToggleLook['track']): StyleRecord => ({ ...root?.styles, ...native?.styles });
