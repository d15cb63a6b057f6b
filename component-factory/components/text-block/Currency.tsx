/*
 * Draws an amount of money with an optional icon, currency ending and stroke, styled by size,
 * weight and variant. The theme lookups come first; Figure then formats the number, FigureRow sets
 * it beside its icon, and PrivacyTextBlock wraps the whole when hidden is given.
 */
import { unicode, withTheme, type WithTheme } from '@component-factory/base';
import { escapeMarkup, tagCreator } from '#composable-typography/index.ts';
import { nearestSize, nearestWeight } from '#look/index.ts';
import { Figure } from './Figure.tsx';
import { FigureRow } from './FigureRow.tsx';
import { PrivacyTextBlock } from './PrivacyTextBlock.tsx';
import type { CurrencyProps } from './types.ts';

type EndingProps = Pick<CurrencyProps, 'currency' | 'timeCourse' | 'removeSuffixSpacing'>;

/**
 * Without a currency there is no ending, and timeCourse is dropped with it. "BRL" with "/month"
 * gives a no-break space and "BRL/month" inside a suffix tag. The text is escaped because the
 * ending is parsed as markup later; an unescaped "<" could be taken for a tag.
 */
const endingOf = ({ currency, timeCourse = '', removeSuffixSpacing }: EndingProps) =>
  currency && tagCreator('suffix', (removeSuffixSpacing ? '' : unicode.NBSP) + escapeMarkup(currency + timeCourse));

const Amount = ({ theme, ...props }: CurrencyProps & { theme: WithTheme<'currencyTextBlock'> }) => {
  const { size, fontWeight = 'base', variant = 'light', hidden, privacyLabel } = props;
  const { base, sizes, variants } = theme.currencyTextBlock;
  const measures = nearestSize(sizes, size);
  const look = nearestWeight(measures, fontWeight);
  // Without measures or a weight there is no look to draw with, so nothing is rendered.
  if (!measures || !look) return null;

  const { colorToken, strikeThroughFill } = variants[variant];
  const suffix = { appearance: look.suffix, colorToken, textCase: base.currencyAndTimeCourseTextCase ?? 'default' };
  const figure = (
    <FigureRow
      {...base.container}
      icon={props.icon}
      iconSize={measures.iconSize}
      color={theme.core.typography.colorTokens[colorToken]}
      stroke={props.strikeThrough && { drawing: base, color: strikeThroughFill, strokeWidth: measures.strokeWidth }}
    >
      <Figure
        floatValue={props.floatValue}
        signed={props.signed}
        decimalScale={props.decimalScale}
        hideDecimals={props.hideCents}
        ending={endingOf(props)}
        baseProps={{ appearance: look.integer, colorToken, web: props.web, native: props.native }}
        tags={{ decimal: { appearance: look.decimal, colorToken }, suffix }}
      />
    </FigureRow>
  );
  // Undefined means that privacy plays no part, while false still mounts the wrapper, which can
  // then fade when hidden turns true.
  if (hidden === undefined) return figure;
  return (
    <PrivacyTextBlock hidden={hidden} privacyLabel={privacyLabel} size={size} variant={variant}>
      {figure}
    </PrivacyTextBlock>
  );
};

/** An amount of money. */
export const Currency = withTheme('currencyTextBlock')(Amount);
Currency.displayName = 'TextBlock.Currency';
