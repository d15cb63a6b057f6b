import type { TextInputProps, TextStyle } from 'react-native';
import { cssToNativeStyle, n, useTypography } from '#styles/index.ts';
import { growing } from './growing';
import type { InputProps } from './types.ts';

type LineProps = Pick<InputProps, 'appearance' | 'styles' | 'numberOfLines' | 'maxNumberOfLines' | 'onContentSizeChange'>;

const BARE = { flex: 1, padding: 0, margin: 0, outlineWidth: 0, outlineStyle: 'solid' } as const;
const FROM_THE_TOP = { textAlignVertical: 'top', includeFontPadding: false } as const;

/** The style of an input and how many lines it has: one, a fixed number, or as many as its text needs. */
export function useTextInputProps(
  props: LineProps,
): Pick<TextInputProps, 'multiline' | 'scrollEnabled' | 'numberOfLines' | 'onContentSizeChange'> & { style: TextStyle } {
  const { appearance, styles, numberOfLines = 1, maxNumberOfLines = 1, onContentSizeChange } = props;
  const style: TextStyle = { ...useTypography({ appearance }), ...BARE, ...cssToNativeStyle(styles) };
  if (numberOfLines <= 1 && maxNumberOfLines <= 1) return { style: { ...style, lineHeight: undefined } };

  const line = n(style.lineHeight);
  const multiline = { multiline: true, scrollEnabled: true };
  if (numberOfLines > 1) return { ...multiline, numberOfLines, style: { ...style, ...FROM_THE_TOP, height: line * numberOfLines } };
  return {
    ...multiline,
    style: { ...style, ...FROM_THE_TOP, ...growing, minHeight: line, maxHeight: line * maxNumberOfLines },
    onContentSizeChange: ({ nativeEvent }) => onContentSizeChange?.(nativeEvent.contentSize.height),
  };
}

export const textInputARIAProps = ({
  web,
  editable,
  disabled = editable === false,
}: Pick<InputProps, 'web' | 'editable' | 'disabled'>) => ({
  'aria-label': web?.name,
  'aria-disabled': disabled,
});
