/*
 * Draws ring graphs from lists of weights: one large ring whose arcs can be pressed, and three
 * small ones with other settings. A button steps through the sample lists, and the rings shown
 * share the same data.
 */
import { type ColorValue, View } from '@component-factory/base';
import { Button, CircleGraph, type CircleGraphProps, Typography } from '@component-factory/components';
import { useState } from 'react';

const COLORS: readonly ColorValue[] = ['color_02.100', 'color_03.100', 'color_06.100', 'color_05.100'];
/**
 * Covers uneven weights, a very small share beside a large one, equal shares, and a single weight
 * of zero.
 */
const BUDGETS = [[4, 2, 1, 3], [1, 99], [1, 1, 1, 1], [0]];
/**
 * The remainder repeats the colours once they run out: with four colours, index 5 gets the one at
 * index 1.
 */
const colorOf = (index: number) => ({ color: COLORS[index % COLORS.length] });
const TRACK = { background: 'color_01.80', strokeWidth: 10, segmentGap: 4 } as const;

const Chosen = ({ data }: Pick<CircleGraphProps, 'data'>) => {
  // -1 means that no arc is chosen. Pressing arc 2 widens it to 18 and greys the others; pressing
  // it again returns to -1 and restores their colours. The grey is spread after `colorOf` so that
  // it wins.
  const [chosen, setChosen] = useState(-1);
  return (
    <CircleGraph
      {...TRACK}
      data={data}
      size={220}
      additionalSvgSize={8}
      onSegment={(index) => ({
        ...colorOf(index),
        strokeWidth: index === chosen ? 18 : 10,
        ...(chosen >= 0 && index !== chosen && { color: 'color_01.90' }),
        svgAttributes: { onPress: () => setChosen(index === chosen ? -1 : index) },
      })}
    />
  );
};

export const Page = () => {
  // Grows without limit; the remainder on reading wraps it, so the fourth press shows the first
  // list again.
  const [shown, setShown] = useState(0);
  const data = BUDGETS[shown % BUDGETS.length] ?? [];
  return (
    <View
      sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%', maxWidth: 390 }}
      styles={{ flexDirection: 'column', alignItems: 'center', gap: 24, padding: 24 }}
    >
      <Typography>{`Weights ${data.join(', ')}; press an arc`}</Typography>
      <Chosen data={data} />
      <Button size="small" appearance="outline" onPress={() => setShown(shown + 1)}>
        Other weights
      </Button>
      <View styles={{ gap: 24, alignItems: 'center' }}>
        <CircleGraph {...TRACK} data={data} size={70} strokeWidth={6} onSegment={colorOf} />
        <CircleGraph {...TRACK} data={data} size={70} strokeWidth={6} onSegment={colorOf} animated={false} rotate={90} />
        <CircleGraph {...TRACK} data={data} size={40} strokeWidth={4} onSegment={(index) => ({ ...colorOf(index), render: index !== 1 })} />
      </View>
    </View>
  );
};
