/*
 * Draws one of three kinds of content in the theme's sizes. A date becomes a single text, an
 * element of the caller's passes through as it is, and a value goes to `Figure` with a look for
 * each of its parts. Where the theme has no sizes to draw with, a `MissingInTheme` stands in.
 */
import { unicode, withTheme, type WithTheme } from '@component-factory/base';
import { mapValues } from 'es-toolkit';
import { escapeMarkup, tagCreator } from '#composable-typography/index.ts';
import { nearestSize } from '#look/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { Typography } from '#typography/index.ts';
import { Currency } from './Currency.tsx';
import { Figure } from './Figure.tsx';
import { Percentage } from './Percentage.tsx';
import type { TextBlockProps } from './types.ts';

const Block = ({ theme, content, variant = 'light', appearance, ...overrides }: TextBlockProps & { theme: WithTheme<'textBlock'> }) => {
  const { color, sizes } = theme.textBlock;
  const colorsLevel = appearance ?? color[variant].colorsLevel;

  if (content.type === 'dateTime') {
    if (!sizes.dateTime) return <MissingInTheme component="TextBlock" detail="dateTime" />;
    return (
      <Typography colorsLevel={colorsLevel} {...nearestSize(sizes.dateTime, content.size)?.text} {...content.textProps} {...overrides}>
        {content.text}
      </Typography>
    );
  }
  // From here on the type is narrowed to a value; the custom element has taken neither colour nor
  // overrides.
  if (content.type !== 'values') return content.element;

  const { size, suffix = '', additionalSuffix = '', removeSuffixSpacing } = content;
  const parts = nearestSize(sizes.values, size);
  if (!parts) return <MissingInTheme component="TextBlock" detail={`values-size: ${size}`} />;
  // The integer's look is the base of the whole figure. The others stay under their own names,
  // which the tags in `ending` refer to.
  const { integer, ...tags } = mapValues(parts, (look) => ({ ...look, colorsLevel }));
  const spacing = removeSuffixSpacing ? '' : unicode.NBSP;
  return (
    <Figure
      floatValue={content.floatValue}
      signed={content.signed}
      hideDecimals={content.hideDecimal}
      ending={tagCreator('suffix', spacing + escapeMarkup(suffix)) + tagCreator('additionalSuffix', escapeMarkup(additionalSuffix))}
      baseProps={{ ...integer, ...overrides }}
      tags={tags}
    />
  );
};

/** A value in the theme's own sizes: an amount, a date or an element of the caller's. */
export const TextBlock = Object.assign(withTheme('textBlock')(Block), { Currency, Percentage });
