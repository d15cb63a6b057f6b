/*
 * Plays the vault animations one below the other, each with its name and scaled to fit a common
 * maximum width.
 */
import { Box } from '@component-factory/base';
import { Lottie, Typography } from '@component-factory/components';
import { Animations } from '@vantor/nestra/animations';

const WIDTH = 300;

/** Each plays again and again. */
export const Page = () => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 24 }}>
    {Object.entries(Animations).map(([name, getAnimation]) => {
      const animation = getAnimation();
      // Only shrinks: 600 by 400 becomes 300 by 200, while a width of 120 stays as it is.
      const width = Math.min(animation.w, WIDTH);
      return (
        <Box key={name} styles={{ flexDirection: 'column', alignItems: 'center', gap: 8 }}>
          <Lottie animationData={animation} width={width} height={(animation.h * width) / animation.w} />
          <Typography appearance="microcopy-100-02">{name}</Typography>
        </Box>
      );
    })}
  </Box>
);
