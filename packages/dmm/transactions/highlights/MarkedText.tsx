import { Typography, type TypographyProps } from '@component-factory/components';
import { findTextMatches } from './findTextMatches.ts';
import type { TextPart } from './TextPart.ts';

interface MarkedPartsProps extends TypographyProps {
  parts: readonly TextPart[];
  match: TypographyProps;
  decimal?: TypographyProps;
}

export const MarkedParts = ({ parts, match, decimal, ...base }: MarkedPartsProps) => (
  <Typography {...base}>
    {parts.map(({ text, isMatch, isDecimal }, index) => {
      if (!isMatch && !isDecimal) return text;
      const { numberOfLines: _numberOfLines, native: _native, ...look } = { ...base, ...(isMatch && match), ...(isDecimal && decimal) };
      return (
        // oxlint-disable-next-line react/no-array-index-key -- a text may hold the same part twice
        <Typography key={index} {...look}>
          {text}
        </Typography>
      );
    })}
  </Typography>
);

interface MarkedTextProps extends TypographyProps {
  text: string;
  searchText?: string;
  match: TypographyProps;
}

/** A text in which what the customer searches for stands out. */
export const MarkedText = ({ text, searchText, match, ...base }: MarkedTextProps) => {
  const parts = searchText ? findTextMatches(text, searchText) : [];
  if (parts.length > 1 || parts[0]?.isMatch) return <MarkedParts {...base} parts={parts} match={match} />;
  return <Typography {...base}>{text}</Typography>;
};
