import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withRepeat, withSequence, withSpring } from 'react-native-reanimated';
import { BudgetCard } from '../pictures/BudgetCard.tsx';
import { PaymentsCard } from '../pictures/PaymentsCard.tsx';
import { PerformanceCard } from '../pictures/PerformanceCard.tsx';
import { TopSpendingCard } from '../pictures/TopSpendingCard.tsx';
import { CardPair } from './CardPair.tsx';

/** Milliseconds for which a pair stays. */
const STAY = 5000;

/** What the dashboard will show, in two pairs of cards that take turns. */
export const CardAnimation = () => {
  const { width } = useWindowDimensions();
  const first = useSharedValue(0);
  const second = useSharedValue(width);
  useEffect(() => {
    const takeTurns = (away: number, back: number) =>
      withRepeat(withSequence(withDelay(STAY, withSpring(away)), withDelay(STAY, withSpring(back))), -1);
    first.set(takeTurns(width, 0));
    second.set(takeTurns(0, width));
  }, [first, second, width]);
  const firstPlace = useAnimatedStyle(() => ({ transform: [{ translateX: first.get() }] }));
  const secondPlace = useAnimatedStyle(() => ({ transform: [{ translateX: second.get() }] }));
  return (
    <View style={styles.band}>
      <Animated.View style={[styles.pair, firstPlace]}>
        <CardPair left={<TopSpendingCard />} right={<PaymentsCard />} />
      </Animated.View>
      <Animated.View style={[styles.pair, secondPlace]}>
        <CardPair left={<BudgetCard />} right={<PerformanceCard />} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { height: 253, overflow: 'hidden' },
  pair: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
