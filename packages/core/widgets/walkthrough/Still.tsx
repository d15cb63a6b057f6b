import { UNREACHABLE } from '@component-factory/base';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { StandInNavigation } from '#navigation/StandInNavigation.tsx';

/** Parts of a screen that a tour only shows: they can't be pressed, lead nowhere and aren't read out. */
export const Still = ({ style, ...props }: ViewProps) => (
  <StandInNavigation>
    <View {...UNREACHABLE} {...props} style={[styles.still, style]} />
  </StandInNavigation>
);

const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
