import {
  Background,
  type CloseButtonAppearance,
  type CloseButtonVariant,
  type ElementSizeKey,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { Compose, type ComposeProps } from '#compose/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { Typography } from '#typography/index.ts';

export type CloseButtonProps = Omit<ComposeProps, 'size' | 'children' | 'foreground' | 'background'> & {
  size?: ElementSizeKey;
  appearance?: CloseButtonAppearance;
  /** The surface that it stands on. */
  variant?: CloseButtonVariant;
  /** The glyph's stroke. */
  iconWeight?: number;
};

const ThemedCloseButton = ({
  theme,
  appearance = 'primary',
  variant = 'light',
  size = 'xSmall',
  iconWeight = 0,
  ...props
}: CloseButtonProps & { theme: WithTheme<'closeButton'> }) => {
  const { icon: Icon, [appearance]: looks } = theme.closeButton;
  const { background, foreground, ...paint } = looks[variant];
  const { close } = useActionLabels();
  return (
    <Compose
      accessibilityLabel={close}
      native={{ attributes: { hitSlop: theme.core.elementSize[size].touchTarget } }}
      {...props}
      size={size}
      square
      interactive
      autoContrast={false}
      background={background}
      foreground={foreground}
    >
      <Background bypass={paint.bypassBackground} shift={paint.shift} intensity={paint.intensity}>
        <Icon weight={iconWeight} />
      </Background>
    </Compose>
  );
};

/** The small "X" that closes or clears. */
export const CloseButton = withTheme('closeButton')(ThemedCloseButton, () => <Typography>CloseButton theme missing</Typography>);
