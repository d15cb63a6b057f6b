import { Box, type FontWeightKey, Text, type TypographyAppearance, unicode } from '@component-factory/base';
import type { ReactNode } from 'react';

/** The room that the caret takes behind the text. */
const CARET = 2;

type TextRoomProps = {
  /** What the input shows. */
  text: string;
  placeholder?: string;
  secureTextEntry?: boolean;
  appearance: TypographyAppearance;
  fontWeight?: FontWeightKey;
  /** An input that fills the room. */
  children?: ReactNode;
};

/** Makes an input as wide as its text: it lies over a hidden text that makes the room. */
export const TextRoom = ({ text, placeholder, secureTextEntry = false, appearance, fontWeight, children }: TextRoomProps) => {
  const sized = (secureTextEntry ? '•'.repeat(text.length) : text) || placeholder || '0';
  return (
    <Box styles={{ position: 'relative', flexShrink: 1, minWidth: 0, maxWidth: '100%', overflow: 'hidden' }}>
      <Text
        appearance={appearance}
        fontWeight={fontWeight}
        numberOfLines={1}
        ellipsisType="tail"
        styles={{ opacity: 0, minWidth: 0, flexShrink: 1, paddingRight: CARET }}
        native={{ attributes: { 'aria-hidden': true } }}
      >
        {sized.replaceAll(' ', unicode.NBSP)}
      </Text>
      {children}
    </Box>
  );
};
