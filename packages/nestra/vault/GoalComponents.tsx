import { withMultiApp } from '@vantor/core/screen-kit';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { CongratulationsOverlay } from './CongratulationsOverlay.tsx';
import { EventSectionList } from './events/EventSectionList.tsx';
import { HeaderManageGoal } from './header/HeaderManageGoal.tsx';
import { TopContent } from './header/TopContent.tsx';
import type { Celebration } from './useCelebration.ts';

interface GoalComponentsProps {
  /** How far the list is scrolled. */
  translateY: SharedValue<number>;
  /** Of the goal, if it was just reached. */
  celebration: Celebration;
}

const GoalComponentsCore = ({ translateY, celebration }: GoalComponentsProps) => (
  <View style={{ flex: 1 }}>
    {/* Read before the list that it lies over. */}
    <View style={styles.above}>
      <HeaderManageGoal />
      <TopContent translateY={translateY} celebration={celebration} />
    </View>
    <EventSectionList translateY={translateY} />
  </View>
);

const GoalComponentsQx = (props: GoalComponentsProps) => (
  <>
    <GoalComponentsCore {...props} />
    {props.celebration.isOn && <CongratulationsOverlay handleAnimationFinish={props.celebration.end} />}
  </>
);

/** The vault's history, below what stays at the top. */
export const GoalComponents = withMultiApp({ tvq: GoalComponentsCore, qx: GoalComponentsQx });

const styles = StyleSheet.create({ above: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' } });
