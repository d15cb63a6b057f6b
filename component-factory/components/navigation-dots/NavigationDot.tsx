import {
  Box,
  type CarouselDotType,
  type CarouselNavigationDotsRecord,
  easings,
  Image,
  type ImageProps,
  type PlainColor,
  type StyleRecord,
  useSpring,
} from '@component-factory/base';

export type NavigationDotProps = {
  theme: CarouselNavigationDotsRecord;
  selected: boolean;
  size: number;
  type?: CarouselDotType;
  variant?: 'light' | 'dark';
  icon?: Pick<ImageProps, 'source' | 'svgProps'>;
};

const MOVE = { duration: 300, easing: easings.linear };

const lookOf = (type: CarouselDotType, color: PlainColor, borderRadius: number, size: number): StyleRecord => {
  if (type === 'outline') return { borderRadius, borderColor: color, borderStyle: 'solid', borderWidth: size > 0 ? 1 : 0 };
  return type === 'circle' ? { borderRadius, backgroundColor: color } : {};
};

/** One dot, which moves to each new size. */
export const NavigationDot = ({
  theme: { base, variants },
  selected,
  size,
  type = 'circle',
  variant = 'light',
  icon,
}: NavigationDotProps) => {
  const color = variants[variant][type][selected ? 'selected' : 'default'] as PlainColor;
  const springs = useSpring({
    to: { size, margin: size > 0 ? base.spaceBetweenDots / 2 : 0, opacity: selected ? base.selectedOpacity : base.defaultOpacity },
    config: MOVE,
  });
  const side = { width: springs.size, height: springs.size, margin: springs.margin };
  return (
    <Box.Animated
      styles={{ flexShrink: 0, ...lookOf(type, color, base.size, size) }}
      style={{ ...side, opacity: type === 'hidden' ? 0 : springs.opacity }}
    >
      {type === 'icon' && (
        <Box styles={{ width: '100%', height: '100%', transform: [{ scale: base.iconScale }] }}>
          <Image source={icon?.source} svgProps={{ width: '100%', height: '100%', fill: color, ...icon?.svgProps }} />
        </Box>
      )}
    </Box.Animated>
  );
};
