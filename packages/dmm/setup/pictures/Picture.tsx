import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';

interface PictureProps {
  width: number;
  height: number;
  children: ReactNode;
}

/** As large as fits into its place. It shows what the text beside it says: screen readers pass it over. */
export const Picture = ({ width, height, children }: PictureProps) => (
  <View aria-hidden style={styles.place} pointerEvents="none">
    <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="xMidYMin meet">
      {children}
    </Svg>
  </View>
);

const styles = StyleSheet.create({ place: StyleSheet.absoluteFill });
