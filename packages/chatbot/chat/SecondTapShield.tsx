import { DOUBLE_TAP, useDelayedValue } from '@vantor/core/screen-kit/hooks';
import { StyleSheet, View } from 'react-native';
import type { ConversationMessage } from '#messages/index.ts';
import { keyOf } from './flattenMessages.ts';

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 20 } });

/** Each turn of the customer's moves the conversation: the second of two taps would meet something else than the first. */
export const SecondTapShield = ({ items }: { items: readonly ConversationMessage[] }) => {
  const turn = items.findLast(({ isUserMessage }) => isUserMessage);
  const latest = turn && keyOf(turn);
  const settled = useDelayedValue(latest, () => true, DOUBLE_TAP);
  return latest !== settled && <View style={styles.shield} testID="second-tap-shield" />;
};
