/*
 * Swaps a figure for a privacy label by fading one out before the other fades in. The hidden prop
 * says what should be seen, and isLabelShown what is mounted now; the reaction to a change of
 * hidden brings the second in line with the first.
 */
import {
  Box,
  type CurrencyTextBlockVariant,
  type ElementSizeKey,
  useSpringValue,
  useValueChangeReaction,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import { nearestSize } from '#look/index.ts';
import { Typography } from '#typography/index.ts';

type LabelProps = { privacyLabel?: string; size: ElementSizeKey; variant?: CurrencyTextBlockVariant };
type PrivacyTextBlockProps = LabelProps & { hidden: boolean; children?: ReactNode };

const Label = ({ theme, privacyLabel, size, variant = 'light' }: LabelProps & { theme: WithTheme<'currencyTextBlock'> }) => {
  const { base, sizes, variants } = theme.currencyTextBlock;
  const measures = nearestSize(sizes, size);
  if (!measures) return null;
  const { colorToken } = variants[variant];
  const { appearance, mr } = measures.incognito;
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ mr }}>
      <ComposedElement
        size={measures.iconSize}
        fill={theme.core.typography.colorTokens[colorToken]}
        icon={{ source: base.incognitoIcon }}
        sx={{ mr }}
      />
      <Typography appearance={appearance} colorToken={colorToken} numberOfLines={1}>
        {privacyLabel}
      </Typography>
    </Box>
  );
};
const PrivacyLabel = withTheme('currencyTextBlock')(Label);

/** Fades between a figure and the label that stands in its place. */
export const PrivacyTextBlock = ({ hidden, children, ...label }: PrivacyTextBlockProps) => {
  // Trails hidden: it changes once the old content has faded out, so the swap itself isn't seen.
  const [isLabelShown, showLabel] = useState(hidden);
  const opacity = useSpringValue(1);
  useValueChangeReaction(hidden, async () => {
    // True when hidden flips back before the swap. If the figure is fading out and hidden returns
    // to false, the figure is still mounted, so it just fades back to 1.
    const isTurnedBack = hidden === isLabelShown;
    const { finished } = await opacity.start(isTurnedBack ? 1 : 0);
    // A fade cut short by a newer change must not swap the content, as that change now decides
    // what is shown.
    if (!finished || isTurnedBack) return;
    showLabel(hidden);
    await opacity.start(1);
  });
  // While the figure fades out it is already hidden from assistive technology; once the label has
  // replaced it, the box can be read again.
  return (
    <Box.Animated style={{ opacity }} native={{ 'aria-hidden': hidden && !isLabelShown }}>
      {isLabelShown ? <PrivacyLabel {...label} /> : children}
    </Box.Animated>
  );
};
