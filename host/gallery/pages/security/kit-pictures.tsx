/*
 * Lays out the animations and images of the business kit as labelled tiles. It walks the entries
 * of both collections, so an asset added there appears here under its export name with no change
 * to this page.
 */
import { Box } from '@component-factory/base';
import { ComposedElement, Lottie, Typography } from '@component-factory/components';
import { Animations, Images } from '@vantor/business-kit/assets';

/**
 * One fixed width for both sorts of tile keeps the wrapped rows aligned.
 */
const TILE = { flexDirection: 'column', alignItems: 'center', width: 110, padding: 8, gap: 8 } as const;

export const Page = () => (
  <Box styles={{ flexWrap: 'wrap', backgroundColor: '#9BA5B7' }}>
    {Object.entries(Animations).map(([name, animationData]) => (
      <Box key={name} styles={TILE}>
        <Lottie animationData={animationData} loop width={name === 'DocumentAnimation' ? 110 : 70} height={70} />
        <Typography appearance="microcopy-75-02">{name}</Typography>
      </Box>
    ))}
    {Object.entries(Images).map(([name, source]) => (
      <Box key={name} styles={TILE}>
        <ComposedElement icon={{ source }} sizeOverride={{ width: 96, height: 64 }} />
        <Typography appearance="microcopy-75-02">{name}</Typography>
      </Box>
    ))}
  </Box>
);
