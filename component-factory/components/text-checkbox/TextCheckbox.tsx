/*
 * Joins a checkbox and up to three lines of text into one pressable area. The checked state is
 * held here, and the same `press` serves the box and the area around it, so both flip it and
 * report to the caller alike. For screen readers the lines are joined into the label of the
 * checkbox.
 */
import { Box, withTheme, type WithTheme } from '@component-factory/base';
import { Checkbox, type CheckboxProps, useHeldValue } from '#checkbox/index.ts';
import { Typography } from '#typography/index.ts';

type Line = { text: string };
export type TextCheckboxProps = {
  checkBox?: CheckboxProps;
  title?: Line;
  description?: Line;
  error?: Line;
  /** Called after every press, also of a disabled one's text. */
  onPress?: () => void;
};

const ThemedTextCheckbox = ({
  theme: { textCheckbox: theme, core },
  checkBox,
  title,
  description,
  error,
  onPress,
}: TextCheckboxProps & { theme: WithTheme<'textCheckbox'> }) => {
  const [checked, flip] = useHeldValue({ initial: checkBox?.initialChecked });
  const { styles, ...usual } = theme.checkBox;
  const press = () => {
    // A press on the text bypasses the checkbox, so its two ways of being disabled have to be
    // checked here as well.
    if (!checkBox?.disabled && checkBox?.status !== 'disabled') flip();
    onPress?.();
  };
  // The order of the spreads matters: the caller's `checkBox` comes after the theme's look, the
  // held state and `press`, and so wins over them. Only the accessibility is merged entry by
  // entry, which keeps the joined label unless the caller gives one.
  return (
    // Screen readers go to the checkbox itself.
    <Box onPress={press} accessibility={{ native: { accessible: false } }}>
      <Box styles={styles}>
        <Checkbox
          {...usual}
          checked={checked}
          onPress={press}
          {...checkBox}
          accessibility={{
            accessibilityLabel: [title, description, error].flatMap((line) => line?.text ?? []).join(', '),
            ...checkBox?.accessibility,
          }}
        />
      </Box>
      <Box styles={{ flexDirection: 'column', marginTop: core.spacing.s1, flexShrink: 1, ...theme.sizes.textContainer }}>
        {title && <Typography {...theme.title}>{title.text}</Typography>}
        {description && <Typography {...theme.description}>{description.text}</Typography>}
        {error && <Typography {...theme.error}>{error.text}</Typography>}
      </Box>
    </Box>
  );
};

/** A checkbox with a text, which can be pressed too. */
export const TextCheckbox = withTheme('textCheckbox')(ThemedTextCheckbox);
