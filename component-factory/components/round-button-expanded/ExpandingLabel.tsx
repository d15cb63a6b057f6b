/*
 * Animates a clipped column between no width and the measured width of its children. A share from
 * 0 to 1 drives both width and opacity, and the measured width scales it.
 */
import { Box, type RoundButtonExpandedRecord, useSpringValueReaction } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { Easing } from 'react-native-reanimated';

type ExpandingLabelProps = { isExpanded: boolean; animation: RoundButtonExpandedRecord['animation']; children?: ReactNode };

const COLUMN = { height: '100%', overflow: 'hidden' } as const;
/**
 * Being out of the flow lets the content keep its own width, and so be measured, while the column
 * around it is closed.
 */
const AS_WIDE_AS_ITS_TEXT = { position: 'absolute', height: '100%', alignItems: 'center' } as const;

/** Grows from nothing to the width of its content, and back. */
export const ExpandingLabel = ({ isExpanded, animation: { duration, easing }, children }: ExpandingLabelProps) => {
  const { x1, y1, x2, y2 } = easing.value;
  const [width, setWidth] = useState(0);
  const share = useSpringValueReaction(isExpanded ? 1 : 0, { config: { duration, easing: Easing.bezierFn(x1, y1, x2, y2) } });
  // The range runs to 2 so that an overshooting easing still widens the column: at 1.1, a content
  // of 100 gets 110. Opacity stops at 1.
  return (
    <Box.Animated
      styles={COLUMN}
      style={{ width: share.to([0, 1, 2], [0, width, 2 * width], 'clamp'), opacity: share.to([0, 1], [0, 1], 'clamp') }}
      native={{ 'aria-hidden': !isExpanded }}
    >
      <Box styles={AS_WIDE_AS_ITS_TEXT} onLayoutChanged={(layout) => setWidth(layout.width)}>
        {children}
      </Box>
    </Box.Animated>
  );
};
