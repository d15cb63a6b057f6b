/*
 * Draws a percentage with the same Figure and FigureRow as an amount of money. Look and colours
 * come from the percentage record of the theme, while the drawing of the stroke is filled up from
 * the currency record.
 */
import { unicode, withTheme, type WithTheme } from '@component-factory/base';
import { tagCreator } from '#composable-typography/index.ts';
import { nearestSize, nearestWeight } from '#look/index.ts';
import { Figure } from './Figure.tsx';
import { FigureRow } from './FigureRow.tsx';
import type { PercentageProps } from './types.ts';

/**
 * Fixed text without markup characters, so it needs no escaping and can be built once.
 */
const PER_CENT = tagCreator('percentage', `${unicode.NBSP}%`);

const Share = ({ theme, ...props }: PercentageProps & { theme: WithTheme<'percentageTextBlock' | 'currencyTextBlock'> }) => {
  const { size, fontWeight = 'base', variant = 'light' } = props;
  const { base, sizes, variants } = theme.percentageTextBlock;
  const look = nearestWeight(nearestSize(sizes, size), fontWeight);
  if (!look) return null;

  const { colorToken, strikeThroughFill } = variants[variant];
  // The percentage's base is spread last, so the currency's stroke fields remain just where it has
  // none of its own.
  const drawing = { ...theme.currencyTextBlock.base, ...base };
  // The currency's stroke width for this size is preferred; the percentage's own look steps in
  // when no currency size is found.
  const { strokeWidth } = nearestSize(theme.currencyTextBlock.sizes, size) ?? look;
  return (
    <FigureRow
      icon={props.icon}
      iconSize={look.iconSize}
      color={theme.core.typography.colorTokens[colorToken]}
      stroke={props.strikeThrough && { drawing, color: strikeThroughFill, strokeWidth }}
    >
      <Figure
        floatValue={props.floatValue}
        decimalScale={props.decimalScale}
        hideDecimals={props.hideDecimals}
        ending={PER_CENT}
        baseProps={{ appearance: look.value, colorToken, web: props.web, native: props.native }}
        tags={{ decimal: { appearance: look.decimals, colorToken }, percentage: { appearance: look.percentage, colorToken } }}
      />
    </FigureRow>
  );
};

/** A percentage, without its sign. */
export const Percentage = withTheme('percentageTextBlock', 'currencyTextBlock')(Share);
Percentage.displayName = 'TextBlock.Percentage';
