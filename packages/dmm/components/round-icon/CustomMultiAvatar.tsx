import { Box, type ElementSizeKey, type ImageSource, type SxRecord, type SvgDrawingProps } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps, Typography } from '@component-factory/components';

type Type = 'full' | 'border';

export interface CustomMultiAvatarItem {
  id: string;
  /** "border" stands on a framed disc. */
  type: Type;
  size?: ElementSizeKey;
  /** Makes it large, beside at most two others. */
  displayBrand?: boolean;
  content: {
    source?: ImageSource;
    /** "full" for a logo, which fills its disc. */
    mode?: ComposedElementProps['mode'];
    svgProps?: SvgDrawingProps;
    sx?: Exclude<ComposedElementProps['sx'], { type: 'responsive' }>;
  };
}

export interface CustomMultiAvatarProps {
  items: readonly CustomMultiAvatarItem[];
  contentContainerStyles?: SxRecord;
}

const MOST = 3;

const PLACES = {
  full: [
    { left: -8, top: -8 },
    { right: -10, bottom: -6 },
    { left: -4, bottom: -6 },
  ],
  border: [
    { left: -4, top: -8 },
    { right: -6, bottom: 0 },
    { left: -4, bottom: -4 },
  ],
} as const;

/** By place, for one avatar, two, and more. */
const SIZES: Record<Type, readonly (readonly ElementSizeKey[])[]> = {
  full: [['xLarge'], ['large', 'large'], ['medium', 'medium', 'xSmall']],
  border: [['large'], ['medium', 'medium'], ['small', 'small', 'xSmall']],
};

const FRAMES = { full: {}, border: { bg: 'color_01.50', border: '2px solid', borderColor: 'color_01.80' } } as const;
const ROUND = { borderRadius: 100 };

const Counter = ({ count }: { count: number }) => (
  <Box styles={{ position: 'absolute', alignItems: 'center', justifyContent: 'center', ...PLACES.full[2] }}>
    <Box sx={{ bg: 'color_01.200', br: 'xxxSmall', p: 'mini' }} />
    <Typography appearance="microcopy-75-04" colorsLevel="backDarkLinkDefault" styles={{ position: 'absolute' }}>
      {`+${count}`}
    </Typography>
  </Box>
);

/** Up to three pictures that overlap, and the number of the others. */
export const CustomMultiAvatar = ({ items, contentContainerStyles }: CustomMultiAvatarProps) => {
  const areAllShown = items.length <= MOST;
  const shown = areAllShown ? items : items.slice(0, MOST - 1);
  const sizeOf = ({ type, size, displayBrand }: CustomMultiAvatarItem, place: number) =>
    areAllShown && displayBrand ? 'large' : (size ?? SIZES[type][Math.min(items.length, MOST) - 1]?.[place]);
  return (
    <Box sx={{ w: 'large', h: 'large', ...contentContainerStyles }}>
      {shown.map((item, place) => (
        <ComposedElement
          key={item.id}
          size={sizeOf(item, place)}
          mode={item.content.mode}
          icon={{ source: item.content.source, svgProps: item.content.svgProps, resizeMode: 'cover', styles: ROUND }}
          sx={{
            position: 'absolute',
            ...PLACES[item.type][place],
            ...FRAMES[item.type],
            ...item.content.sx,
          }}
        />
      ))}
      {!areAllShown && <Counter count={items.length - shown.length} />}
    </Box>
  );
};
