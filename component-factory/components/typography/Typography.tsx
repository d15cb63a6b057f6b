import { assertDefined, useLinkProps, useTheme } from '@component-factory/base';
import { isValidElement, type ReactNode, useImperativeHandle } from 'react';
import { Text, type TextProps, TouchableWithoutFeedback } from 'react-native';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { SafeComponent } from '#safe-component/index.ts';
import type { TypographyHandle, TypographyProps, TypographyStyleInputs } from './types.ts';
import { typographyStyle } from './typographyStyle.ts';
import { useResponsiveTypographySx } from './useResponsiveTypographySx.ts';
import { useSpokenText } from './useSpokenText.ts';

const HANDLE: TypographyHandle = { isOverflowEllipsis: () => false };

const merge = <T extends object>(...records: (T | undefined)[]): T | undefined =>
  records.some(Boolean) ? (Object.assign({}, ...records) as T) : undefined;

const useStyleInputs = ({ native, sx, ...props }: TypographyProps): TypographyStyleInputs => {
  const responsive = useResponsiveTypographySx(sx);
  const { variant, colorsLevel, fontStyle, fontWeight, lineHeight, textAlign, textCase } = { ...props, ...native };
  return {
    variant,
    colorsLevel,
    fontStyle,
    fontWeight,
    lineHeight,
    textAlign,
    textCase,
    appearance: responsive.appearance ?? props.appearance,
    colorToken: responsive.colorToken ?? props.colorToken,
    styles: merge(props.styles, native?.styles, props.layout, native?.layout, sx && responsive.styles),
    alternativeStyleProperties: merge(props.alternativeStyleProperties, native?.alternativeStyleProperties),
  };
};

/** Only elements within a text can fail to draw, and those that are such texts themselves look after their own. */
const isPlain = (children: ReactNode): boolean =>
  Array.isArray(children)
    ? children.every(isPlain)
    : typeof children !== 'object' || children === null || (isValidElement(children) && children.type === TypographyBase);

const drawFailure = () => <Text>Error loading typography....</Text>;

const SILENT = { accessible: false, importantForAccessibility: 'no' } as const;

/** Each word is a text of its own; the first one is read aloud for all. */
const Words = ({ text, accessibilityLabel = text, ...props }: TextProps & { text: string }) =>
  text.split(/(?<= )/).map((word, index) => (
    // oxlint-disable-next-line react/no-array-index-key -- a word may come twice
    <Text key={index} {...props} {...(index > 0 ? SILENT : { accessibilityLabel })}>
      {word}
    </Text>
  ));

/** The design system's text. */
export const TypographyBase = ({ ref, children, link, wrap = false, ...props }: TypographyProps) => {
  const theme = useTheme();
  assertDefined(theme, 'The theme');
  const inputs = useStyleInputs(props);
  const { hasLink, onPress } = useLinkProps(link);
  const accessibilityLabel = useSpokenText(children, props.native?.accessibilityLabel);
  useImperativeHandle(ref, () => HANDLE, []);

  const usual = theme.defaultProps.typography.appearance;
  const { appearance = usual, native, selectable = false } = props;
  if (!theme.typography.appearances[appearance]) return <MissingInTheme component="Typography" detail={`appearance: ${appearance}`} />;

  const textProps: TextProps = {
    style: typographyStyle(theme, { ...inputs, appearance: inputs.appearance ?? usual }),
    ellipsizeMode: native?.ellipsisType ?? props.ellipsisType,
    numberOfLines: native?.numberOfLines ?? props.numberOfLines,
    selectable,
    allowFontScaling: false,
  };
  if (wrap && typeof children === 'string') return <Words {...textProps} text={children} accessibilityLabel={accessibilityLabel} />;

  const text = (
    <Text
      {...textProps}
      accessibilityRole={props.accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      accessible={native?.accessible}
      importantForAccessibility={native?.importantForAccessibility}
    >
      {children}
    </Text>
  );
  // It adds no view of its own, so that a link within a text breaks with its lines.
  const drawn = hasLink ? (
    <TouchableWithoutFeedback accessibilityRole="link" onPress={onPress}>
      {text}
    </TouchableWithoutFeedback>
  ) : (
    text
  );
  return isPlain(children) ? drawn : <SafeComponent fallbackComponent={drawFailure}>{drawn}</SafeComponent>;
};
