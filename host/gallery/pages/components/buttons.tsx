/*
 * Shows buttons on three surfaces, in the sizes the theme defines, with icons, and in fixed and
 * full widths. Surfaces and sizes are plain loops over tables. The one button with state walks
 * through the steps of an operation, one per press, with animations that come from the theme.
 */
import {
  type ButtonAppearance,
  type ElementSizeKey,
  type SurfaceVariant,
  useTheme,
  useThemeComponents,
  View,
} from '@component-factory/base';
import { Button, type ButtonProps, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const APPEARANCES: readonly ButtonAppearance[] = ['primary', 'outline', 'ghost'];
/**
 * Background for each surface variant. Surface looks its colour up here, so a new variant needs an
 * entry.
 */
const SURFACES = { light: 'color_01.50', dark: 'color_01.400', brand: 'color_02.100' } as const;
const { Check, NavRight } = AurelleIconSet;

const Surface = ({ variant }: { variant: SurfaceVariant }) => (
  <View sx={{ bg: SURFACES[variant], p: 's6', radius: 'micro' }} styles={{ flexDirection: 'column', gap: 12 }}>
    {[false, true].map((disabled) => (
      <View key={String(disabled)} styles={{ gap: 12, flexWrap: 'wrap' }}>
        {APPEARANCES.map((appearance) => (
          <Button key={appearance} variant={variant} appearance={appearance} size="large" disabled={disabled}>
            {disabled ? 'Disabled' : appearance}
          </Button>
        ))}
      </View>
    ))}
  </View>
);

/**
 * The order is the order of the presses. Each name is also the label shown and a key of the
 * animation table in Operation.
 */
const STEPS = ['confirm', 'loading', 'done'] as const;

/** A button as an operation goes by. */
const Operation = (props: ButtonProps) => {
  // Without a theme this is undefined, and the steps then run with no animation data.
  const animations = useTheme()?.lottieAnimations.button;
  // Goes 0, 1, 2 and back to 0 by the remainder of 3, so the index stays within STEPS; the
  // 'confirm' default is there for the type checker. The handler is set after the spread props, so
  // an onPress from the caller would be replaced.
  const [step, setStep] = useState(0);
  const shown = {
    confirm: {},
    loading: { animationData: animations?.loading, loop: true },
    done: { animationData: animations?.check, loop: false },
  };
  return (
    <Button {...props} endContentAnimation={shown[STEPS[step] ?? 'confirm']} onPress={() => setStep((step + 1) % STEPS.length)}>
      {STEPS[step]}
    </Button>
  );
};

export const Page = () => {
  // Object.keys returns plain strings, hence the cast. A theme with no button entry gives an empty
  // list and no size rows.
  const sizes = Object.keys(useThemeComponents().button?.size ?? {}) as ElementSizeKey[];
  return (
    <View styles={{ flexDirection: 'column', gap: 24, maxWidth: 560 }}>
      <Surface variant="light" />
      <Surface variant="dark" />
      <Surface variant="brand" />
      {sizes.map((size) => (
        <View key={size} styles={{ gap: 12, alignItems: 'center', flexWrap: 'wrap' }}>
          <Button size={size}>{size}</Button>
          <Button size={size} appearance="outline" leftIcon={{ source: Check.Outline }}>
            Icon
          </Button>
          <Button size={size} appearance="ghost" rightIcon={{ source: NavRight.Outline }}>
            Next
          </Button>
          <Operation size={size} />
        </View>
      ))}
      <Typography appearance="body-75-02">Fixed and full width, and a label that is too long</Typography>
      <Operation size="xLarge" fixedWidth />
      <Button size="xLarge" fullWidth>
        Full width
      </Button>
      <View styles={{ width: 200 }}>
        <Button size="large" fixedWidth leftIcon={{ source: Check.Outline }}>
          Transfer the money to the vault now
        </Button>
      </View>
    </View>
  );
};
