import { Box, type ColorValue, mapObjectFitToImageProps, type ObjectFit, type Sx, useSxColors } from '@component-factory/base';
import { type ReactNode, useId } from 'react';
import type { ImageURISource } from 'react-native';
import { ClipPath, Defs, G, Image, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { createPerfectSquircle, type SquircleParams, squircleOutlines } from './outlines.ts';
import { type CssGradient, parseCssGradient } from './parseCssGradient.ts';

export type SquircleViewProps = {
  width: number;
  height: number;
  /** The outline; a squircle without straight lines when absent. */
  squircleParams?: SquircleParams;
  /** Lies over a gradient, and that over `bg`. */
  imageSource?: number | string | ImageURISource;
  /** As in a style sheet: "linear-gradient(90deg, #FFF, #000)". */
  gradient?: string;
  bg?: ColorValue;
  borderWidth?: number;
  borderColor?: string;
  resizeMode?: ObjectFit;
  sx?: Sx;
  children?: ReactNode;
};

const Gradient = ({ id, colors, start, end }: CssGradient & { id: string }) => (
  <LinearGradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
    {colors.map((color, index) => (
      <Stop
        // oxlint-disable-next-line react/no-array-index-key -- a colour may come twice
        key={index}
        offset={index / Math.max(1, colors.length - 1)}
        stopColor={color}
        stopOpacity={color === 'transparent' ? 0 : 1}
      />
    ))}
  </LinearGradient>
);

/** A box with corners that curve as smoothly as its sides. */
export const SquircleView = ({
  width,
  height,
  squircleParams = createPerfectSquircle(height),
  imageSource,
  gradient: gradientText,
  bg = 'transparent',
  borderWidth = squircleParams.borderWidth ?? 0,
  borderColor = squircleParams.borderColor ?? '#000000',
  resizeMode,
  sx,
  children,
}: SquircleViewProps) => {
  const id = useId();
  const [clipId, gradientId] = [`squircleClip-${id}`, `gradient-${id}`];
  const [color] = useSxColors([bg]);
  const gradient = gradientText ? parseCssGradient(gradientText) : undefined;
  const { inner, outerPath, innerPath } = squircleOutlines({ width, height }, squircleParams, borderWidth);
  const innerOutline = { d: innerPath, transform: `translate(${borderWidth} ${borderWidth})` };
  return (
    <Box styles={{ width, height, alignItems: 'center', justifyContent: 'center' }} sx={sx}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        <Defs>
          <ClipPath id={clipId}>
            <Path {...innerOutline} />
          </ClipPath>
          {gradient && <Gradient id={gradientId} {...gradient} />}
        </Defs>
        {borderWidth >= 1 && <Path d={outerPath} fill={borderColor} />}
        <G clipPath={`url(#${clipId})`}>
          {imageSource ? (
            <Image
              {...inner}
              x={borderWidth}
              y={borderWidth}
              href={typeof imageSource === 'string' ? { uri: imageSource } : imageSource}
              preserveAspectRatio={mapObjectFitToImageProps(resizeMode).preserveAspectRatio ?? 'xMidYMid slice'}
            />
          ) : (
            <Path {...innerOutline} fill={gradient ? `url(#${gradientId})` : color} />
          )}
        </G>
      </Svg>
      <Box styles={{ position: 'absolute' }}>{children}</Box>
    </Box>
  );
};
