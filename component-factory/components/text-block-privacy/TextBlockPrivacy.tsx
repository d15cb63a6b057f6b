/*
 * Shows a value or, in its place, a label that can be pressed. The mask state starts from
 * privacyOn; a press lifts it, and a timer puts it back. That one state drives the callback, the
 * two opacities and what assistive technology and touches can reach.
 */
import { Box, useSyncedState, useValueChangeReaction, withTheme, type WithTheme } from '@component-factory/base';
import { type ReactNode, useEffect } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import { nearestSize } from '#look/index.ts';
import { TextBlock, type TextBlockProps } from '#text-block/index.ts';
import { Typography } from '#typography/index.ts';
import { useFade } from './useFade.ts';

export type TextBlockPrivacyProps = TextBlockProps & {
  privacyOn?: boolean;
  /** Seconds for which a press shows the value. */
  previewDuration?: number;
  /** Told whether the value is masked, at first and after each change. */
  onPrivacyChange?: (isMasked: boolean) => void;
  /** Stands in the masked value's place, beside an eye. */
  label?: string;
  /** Shown in place of the text block. */
  customContent?: ReactNode;
};

const MASK_FADE = 100;
const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

/** Whether the value is masked. A preview ends by itself. */
const useMask = (privacyOn: boolean, seconds: number) => {
  const [isMasked, setMasked] = useSyncedState(privacyOn);
  // With privacy off the value is unmasked too, but that is no preview, so no timer may mask it.
  const isPreview = privacyOn && !isMasked;
  useEffect(() => {
    if (!isPreview) return undefined;
    // Seconds become milliseconds here: 5 gives 5000. The cleanup cancels the timer when the
    // preview ends early, the duration changes or the component unmounts.
    const timer = setTimeout(() => setMasked(true), seconds * 1000);
    return () => clearTimeout(timer);
  }, [isPreview, seconds, setMasked]);
  return { isMasked, preview: () => setMasked(false) };
};

const Block = ({
  theme,
  privacyOn = false,
  previewDuration,
  onPrivacyChange,
  label,
  customContent,
  ...props
}: TextBlockPrivacyProps & { theme: WithTheme<'textBlockPrivacy' | 'textBlock'> }) => {
  const { sizes, source, defaultPreviewDuration, animationShowBalanceDuration: fade } = theme.textBlockPrivacy;
  const { isMasked, preview } = useMask(privacyOn, previewDuration ?? defaultPreviewDuration);
  useValueChangeReaction(isMasked, (masked) => onPrivacyChange?.(masked), { onMount: true });
  // When masking, the label waits until the value has faded out: with a fade of 300 it starts at
  // 300 ms and is done at 400. When unmasking it leaves at once, while the value comes in.
  const maskOpacity = useFade(isMasked, { duration: MASK_FADE, delay: isMasked ? fade : 0 });
  const valueOpacity = useFade(!isMasked, { duration: fade });

  // These stay in props as well, since the text block below receives the same props and applies
  // its own defaults.
  const { content, variant = 'light', appearance = theme.textBlock.color[variant].colorsLevel } = props;
  const look = nearestSize(sizes, content.size ?? 'small');
  // Both layers stay mounted so that they can fade. The value is positioned absolutely, so the
  // mask layer alone gives the block its size. Hiding from assistive technology and blocking
  // touches follow isMasked rather than the opacity, so they switch at once, before the fades end.
  return (
    <Box styles={{ ...CENTERED, position: 'relative' }}>
      <Box.Animated style={{ opacity: maskOpacity }} native={{ 'aria-hidden': !isMasked }}>
        <Box
          onPress={preview}
          disabled={!isMasked}
          accessibility={{ accessibilityRole: 'button', accessibilityLabel: label }}
          styles={{ ...CENTERED, zIndex: 2 }}
        >
          <ComposedElement {...look?.iconSize} fill={theme.core.typography.colors[appearance]} icon={{ source }} />
          <Typography {...look?.textProps} colorsLevel={appearance}>
            {label}
          </Typography>
        </Box>
      </Box.Animated>
      <Box.Animated
        styles={{ position: 'absolute', left: 0 }}
        style={{ opacity: valueOpacity }}
        native={{ 'aria-hidden': isMasked, pointerEvents: isMasked ? 'none' : 'auto' }}
      >
        {customContent ?? <TextBlock {...props} />}
      </Box.Animated>
    </Box>
  );
};

/** A value that can be masked; a press shows it for a while. */
export const TextBlockPrivacy = withTheme('textBlockPrivacy', 'textBlock')(Block);
