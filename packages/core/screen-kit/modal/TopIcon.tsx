import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { Lightning } from '@component-factory/icons/solenne';
import type { ReactNode } from 'react';
import { useDesignSystemTheme, withMultiApp } from '#screen-kit/brand/index.ts';

type TopIconProps = { icon?: IconForm; image?: ReactNode };

const TopIconTvq = ({ icon = Exclamation.Outline, image }: TopIconProps) => {
  const color = useDesignSystemTheme().colorPalette.color_02[100];
  if (image) return image;
  return <ComposedElement size="huge" icon={{ source: icon }} fill={color} container={{ styles: { border: `3px solid ${color}` } }} />;
};

/** Lies across the card's top edge. */
const TopIconQx = ({ icon = Exclamation.Outline, image }: TopIconProps) => {
  const { colorPalette, borderRadius } = useDesignSystemTheme();
  if (image) return image;
  const badge = { width: 68, height: 68, borderRadius: borderRadius.large, justifyContent: 'center' } as const;
  return (
    <Box styles={badge} sx={{ mt: 'sN10', bg: 'color_01.50' }}>
      <ComposedElement
        size="xLarge"
        icon={{ source: icon === Exclamation.Outline ? Lightning.Outline : icon }}
        fill={colorPalette.color_01[50]}
        container={{ styles: { backgroundColor: colorPalette.color_02[100] } }}
        sx={{ mt: 's3' }}
      />
    </Box>
  );
};

export const TopIcon = withMultiApp({ tvq: TopIconTvq, qx: TopIconQx });
