/*
 * Draws every entry of `Animations` with its name beneath, in a row that wraps.
 */
import { Box } from '@component-factory/base';
import { Lottie, Typography } from '@component-factory/components';
import { Animations } from '@vantor/dmm/components';

/** Each plays again and again. */
export const Page = () => (
  <Box styles={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20 }}>
    {Object.entries(Animations).map(([name, getAnimation]) => {
      // The getter runs once per entry and render, and its one result supplies both the data and
      // the size, so each animation keeps its own proportions.
      const animation = getAnimation();
      return (
        <Box key={name} styles={{ flexDirection: 'column', alignItems: 'center', gap: 4 }}>
          <Lottie animationData={animation} width={animation.w} height={animation.h} />
          <Typography appearance="microcopy-100-02">{name}</Typography>
        </Box>
      );
    })}
  </Box>
);
