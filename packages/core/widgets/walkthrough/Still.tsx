import { StyleSheet, View, type ViewProps } from 'react-native';
import { StandInNavigation } from '#navigation/StandInNavigation.tsx';

/** A phone knows the first alone; a browser would still send the keyboard there. */
const UNREACHABLE = { 'aria-hidden': true, inert: true };

/** Parts of a screen that a tour only shows: they can't be pressed, lead nowhere and aren't read out. */
export const Still = ({ style, ...props }: ViewProps) => (
  <StandInNavigation>
    <View {...UNREACHABLE} {...props} style={[styles.still, style]} />
  </StandInNavigation>
);

const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
