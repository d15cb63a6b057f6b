import { Box, useScreenDimensions } from '@component-factory/base';
import { Chip, Typography } from '@component-factory/components';
import { DraggableGrid, type DraggableGridProps } from '@vantor/core/widgets';
import { useCallback, useMemo, useState } from 'react';
import Animated, { useAnimatedRef, useScrollOffset, useSharedValue } from 'react-native-reanimated';

type Goal = { id: string; height: number; color: `#${string}` };

const GOALS: readonly Goal[] = [
  { id: 'Férias', height: 172, color: '#F6C5AF' },
  { id: 'Carro', height: 228, color: '#BBDDF5' },
  { id: 'Casa', height: 263, color: '#C9E7C1' },
  { id: 'Obras', height: 172, color: '#F7E2A5' },
  { id: 'Natal', height: 228, color: '#E3C9F2' },
  { id: 'Estudos', height: 172, color: '#D5DAE2' },
];
const HOLD = { duration: 500 };

const Tile = ({ goal, onPress }: { goal: Goal; onPress: () => void }) => (
  <Box
    onPress={onPress}
    accessibility={{ accessibilityRole: 'button' }}
    styles={{ width: '92%', height: goal.height - 16, marginBottom: 16, padding: 16, borderRadius: 16, backgroundColor: goal.color }}
  >
    <Typography appearance="body-100-04">{goal.id}</Typography>
  </Box>
);

const Grid = (props: Partial<DraggableGridProps<Goal>>) => {
  const [said, say] = useState('Hold a goal and drag it.');
  const renderItem = useCallback((goal: Goal) => <Tile goal={goal} onPress={() => say(`Opened: ${goal.id}`)} />, []);
  return (
    <>
      <Typography>{said}</Typography>
      <DraggableGrid
        data={GOALS}
        renderItem={renderItem}
        mode="sideBySide"
        enableShakingAnimation
        enableLongPress={HOLD}
        onDragEnd={(keys) => say(`Order: ${keys.join(', ')}`)}
        {...props}
      />
    </>
  );
};

/** A page with more than the grid, which scrolls as a whole. */
const GridInPage = () => {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useScrollOffset(scrollView);
  const scrollHeight = useSharedValue(0);
  const positionYOnScreen = useSharedValue(0);
  const parentScrollView = useMemo(
    () => ({ scrollView, scrollY, scrollHeight, positionYOnScreen }),
    [scrollView, scrollY, scrollHeight, positionYOnScreen],
  );
  return (
    <Animated.ScrollView ref={scrollView} onLayout={({ nativeEvent }) => scrollHeight.set(nativeEvent.layout.height)}>
      <Box sx={{ h: 160, p: 's6', bg: 'color_01.70' }}>
        <Typography appearance="subtitle-200-01">1 250,00 EUR</Typography>
      </Box>
      <Grid parentScrollView={parentScrollView} />
      <Box sx={{ h: 300, p: 's6', bg: 'color_01.70' }}>
        <Typography>What follows the grid</Typography>
      </Box>
    </Animated.ScrollView>
  );
};

const LOADING = { isLoading: true, renderCustomLoadingAnimation: () => <Typography>Loading…</Typography> };
const CASES = {
  'In a page': GridInPage,
  'By itself': () => <Grid />,
  'Without holding': () => <Grid enableLongPress={undefined} mode="default" />,
  Fixed: () => <Grid editing={false} />,
  Loading: () => <Grid externalLoading={LOADING} />,
};

export const Page = () => {
  const [shown, show] = useState<keyof typeof CASES>('In a page');
  const { height } = useScreenDimensions();
  const Case = CASES[shown];
  return (
    <Box styles={{ flexDirection: 'column', margin: '0 -16px' }} style={{ height: height - 96 }}>
      <Box styles={{ flexWrap: 'wrap', gap: 4, padding: '0 16px 8px' }}>
        {(Object.keys(CASES) as (keyof typeof CASES)[]).map((name) => (
          <Chip key={name} size="small" label={name} selected={name === shown} onPress={() => show(name)} />
        ))}
      </Box>
      <Case />
    </Box>
  );
};
