import { Box, Image, isIconComponent, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { Typography } from '#typography/index.ts';
import type { ComposedElementIcon, ComposedElementProps } from './types.ts';
import { useResponsiveComposedElementSx } from './useResponsiveComposedElementSx.ts';

const FULL = { width: '100%', height: '100%' } as const;
const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

/** A bare glyph fills its container; in one that can be seen it keeps a margin. */
const modeIn = ({ border, borderColor, background, backgroundColor }: StyleRecord): 'inner' | 'full' =>
  [border, borderColor, background, backgroundColor].some((value) => value && value !== 'transparent') ? 'inner' : 'full';

const isPicture = (icon?: ComposedElementIcon) => Boolean(icon?.source) && !isIconComponent(icon?.source);

const Element = ({ theme, sx, ...given }: ComposedElementProps & { theme: WithTheme<'composedElement'> }) => {
  const props = useResponsiveComposedElementSx(sx, given);
  const { size = theme.core.defaultProps.composedElement.size, containerShape = 'round', icon, fill, text, native } = props;
  const measures = theme.composedElement.shape[containerShape].size[size];
  if (!measures) return <MissingInTheme component="ComposedElement" detail={`size: ${size}`} />;

  const styles = { ...props.container?.styles, ...props.layout };
  const { mode = modeIn(styles) } = props;
  const { lineHeight, ...textStyles } = measures.text.styles;
  const hasText = text?.content !== undefined && text.content !== '';
  const content = measures.content[mode].native.styles;
  // Most elements: a glyph alone needs no box around it.
  const isGlyphAlone = isIconComponent(icon?.source) && !hasText && !native?.content;
  const drawing = icon && (
    <Image
      resizeMode="contain"
      {...icon}
      styles={{ ...FULL, ...icon.styles }}
      svgProps={{ ...FULL, ...icon.svgProps, fill: fill ?? icon.svgProps?.fill }}
      customSvgSize={icon.customSvgSize ?? icon.svgProps?.width ?? (isGlyphAlone ? content.width : '100%')}
    />
  );
  const { onPress, onTouchStart, onTouchEnd, disabled, testID, ref } = props;
  return (
    <Box
      ref={ref}
      testID={testID}
      disabled={disabled}
      hitSlop={onPress && theme.core.elementSize[size].touchTarget}
      onPress={onPress}
      onTouchStart={onTouchStart}
      onTouchEnd={onTouchEnd}
      accessibility={onPress ? { accessibilityRole: 'button', ...props.accessibility } : props.accessibility}
      styles={{
        ...CENTERED,
        ...measures.container.native.styles,
        ...props.sizeOverride,
        ...(isPicture(icon) && { overflow: 'hidden' }),
        ...styles,
        ...native?.container?.styles,
      }}
    >
      {isGlyphAlone ? (
        drawing
      ) : (
        <Box styles={{ ...CENTERED, ...content, ...native?.content?.styles }}>
          {drawing}
          {hasText && (
            <Typography
              appearance={measures.text.appearance}
              {...text.props}
              styles={{ ...textStyles, ...text.props?.styles, textAlign: 'center', ...(icon?.source && { position: 'absolute' }) }}
              alternativeStyleProperties={{ lineHeight, ...text.props?.alternativeStyleProperties }}
            >
              {text.content}
            </Typography>
          )}
        </Box>
      )}
    </Box>
  );
};

/** A glyph, a picture or a short text in a sized container. */
export const ComposedElement = withTheme('composedElement')(Element);
