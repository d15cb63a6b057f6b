/*
 * Puts an image behind children in one of two ways, chosen by the address. A web address of a
 * vector drawing is built from stacked boxes, with the drawing in one layer and the children in
 * the next. Everything else goes to React Native's own background image, which also receives the
 * native properties.
 */
import { absoluteFillStyle, Box, cssToNativeStyle, Image, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { ImageBackground as PlatformImageBackground, type ImageBackgroundProps as PlatformProps, type ImageURISource } from 'react-native';

export type ImageBackgroundProps = {
  /** The image's address. */
  source?: string;
  alt?: string;
  styles?: StyleRecord;
  /**
   * The address is left out of the native source, so it can come only from the source property.
   */
  native?: Omit<PlatformProps, 'source' | 'style' | 'children'> & {
    source?: Omit<ImageURISource, 'uri'>;
    style?: StyleRecord;
    /** The layer of a vector drawing; its children lie one higher. */
    zIndex?: number;
  };
  testID?: string;
  children?: ReactNode;
};

const FULL = { width: '100%', height: '100%' } as const;
const CENTERED = { position: 'relative', ...FULL, alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The prefix "http" covers https too. The ending must match exactly, so an address with a query
 * after ".svg" takes the platform's path.
 */
const isSvgAddress = (source?: string): source is string => source !== undefined && source.startsWith('http') && source.endsWith('.svg');

/** Draws an image behind its children. */
export const ImageBackground = ({ source, alt, styles, native, testID, children }: ImageBackgroundProps) => {
  const { source: sourceFields, style, zIndex = 2, ...props } = native ?? {};
  if (isSvgAddress(source)) {
    // With the default zIndex of 2 the drawing lies at 2 and the children at 3. Of the native
    // properties only zIndex has an effect on this path.
    return (
      <Box styles={{ ...CENTERED, ...styles }} testID={testID}>
        <Box styles={{ ...absoluteFillStyle, ...FULL, zIndex }}>
          <Image source={source} alt={alt} svgProps={FULL} />
        </Box>
        <Box styles={{ zIndex: zIndex + 1 }}>{children}</Box>
      </Box>
    );
  }
  // Native values are spread last, so they win over alt, testID and styles where both are given.
  return (
    <PlatformImageBackground
      alt={alt}
      testID={testID}
      {...props}
      source={{ uri: source, ...sourceFields }}
      style={cssToNativeStyle({ ...styles, ...style })}
    >
      {children}
    </PlatformImageBackground>
  );
};
