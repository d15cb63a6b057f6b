import { Box, type BoxProps } from '@component-factory/base';
import { Typography, type TypographyProps } from '#typography/index.ts';

type TypographyRowProps = BoxProps & {
  /** With an empty tag where the view stands. */
  text: string;
  look: TypographyProps;
};

const PLACE = /\s*<(?:\w+)><\/\w+>\s*/;
const ROW = { alignItems: 'center', gap: 4 } as const;

/** A line of text with a view in it. Phones would stand a view within the text itself on its letters, and cut off one or the other. */
export const TypographyRow = ({ text, look, children, ...props }: TypographyRowProps) => {
  const [before, after] = text.split(PLACE);
  return (
    <Box {...props} styles={ROW}>
      {before && <Typography {...look}>{before}</Typography>}
      {children}
      {after && <Typography {...look}>{after}</Typography>}
    </Box>
  );
};
