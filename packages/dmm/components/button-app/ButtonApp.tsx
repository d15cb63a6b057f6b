import { DebounceButton, type DebounceButtonProps } from '@vantor/core/screen-kit';
import { SafeAreaView, type Edges } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native';

export const BUTTON_SIZE = 'xLarge';

const SIDES: Edges = ['left', 'right'];

/** The main button of a page, between its sides. */
export const ButtonApp = (props: DebounceButtonProps) => (
  <SafeAreaView edges={SIDES} style={styles.middle}>
    <DebounceButton size={BUTTON_SIZE} {...props} />
  </SafeAreaView>
);

const styles = StyleSheet.create({ middle: { width: '100%', alignItems: 'center', justifyContent: 'center' } });
