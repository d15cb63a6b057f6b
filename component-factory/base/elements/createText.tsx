/*
 * Builds text components that turn typography settings into styles before they draw. The wrapper
 * collects the theme's typography, the responsive styles and the values of a surrounding composer,
 * and passes the result to the wrapped component as its styles. The plain platform text is wrapped
 * this way.
 */
import type { ComponentType, ReactNode, Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import {
  cssToNativeStyle,
  type StyleRecord,
  type Sx,
  type TypographySettings,
  useResponsiveSxStyles,
  useTypography,
} from '#styles/index.ts';
import { useUIComposer } from '#theme/contrast/index.ts';

type TextLook = TypographySettings & {
  layout?: StyleRecord;
  sx?: Sx;
  styles?: StyleRecord;
};

/** Lets a text component draw with the theme's typography and, inside a composed element, with that element's size and colour. */
export const createText = <P extends { styles?: StyleRecord }>(Component: ComponentType<P>) => {
  const ThemedText = (props: Omit<P, keyof TextLook> & TextLook) => {
    const { appearance, color, fontStyle, lineHeight, fontWeight, fontSize, layout, sx, styles } = props;
    const composer = useUIComposer({ consumer: 'Text' });
    const typography = useTypography({
      appearance,
      color,
      fontStyle,
      lineHeight,
      fontWeight: fontWeight ?? composer?.weight,
      fontSize: fontSize ?? composer?.typographySize,
    });
    // The composer's colour replaces the text's own, but its font size applies only when the text
    // names none. The line height is cleared, so that one meant for another font size can't cut or
    // shift the text.
    const composed = composer && {
      ...(fontSize === undefined && composer.size && { fontSize: composer.fontSize }),
      color: composer.dynamicForegroundColor,
      lineHeight: undefined,
    };
    // Later entries win: a colour in sx gives way to the composer's, and only styles can replace
    // that.
    const drawn = { ...typography, ...layout, ...useResponsiveSxStyles(sx), ...composed, ...styles };
    return <Component {...(props as unknown as P)} styles={drawn} />;
  };
  ThemedText.displayName = `Themed(${Component.displayName ?? Component.name})`;
  return ThemedText;
};

type PlainTextProps = {
  styles?: StyleRecord;
  numberOfLines?: number;
  ellipsisType?: PlatformTextProps['ellipsizeMode'];
  selectable?: boolean;
  native?: { styles?: StyleRecord; attributes?: Omit<PlatformTextProps, 'style' | 'children'> };
  /** For pages alone; a phone's text ignores it. */
  web?: object;
  ref?: Ref<React.ComponentRef<typeof PlatformText>>;
  style?: PlatformTextProps['style'];
  testID?: string;
  children?: ReactNode;
};

/**
 * Text keeps its size whatever font scale the phone is set to, unless the native attributes say
 * otherwise, as they are spread after that setting.
 */
const PlainText = ({ styles, numberOfLines, ellipsisType, selectable, native, ref, style, testID, children }: PlainTextProps) => (
  <PlatformText
    ref={ref}
    numberOfLines={numberOfLines}
    ellipsizeMode={ellipsisType}
    selectable={selectable}
    testID={testID}
    allowFontScaling={false}
    {...native?.attributes}
    style={[cssToNativeStyle({ ...styles, ...native?.styles }), style]}
  >
    {children}
  </PlatformText>
);

export const Text = createText(PlainText);
