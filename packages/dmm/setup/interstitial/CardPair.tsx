import { Card } from '@component-factory/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Of a card; its picture reaches beyond it by as much on each side. */
const SIZE = { width: 148, height: 186 };
const OVERFLOW = 40;

const PictureCard = ({ children }: { children: ReactNode }) => (
  <Card.Base {...SIZE} elevation={3}>
    <View style={styles.picture}>{children}</View>
  </Card.Base>
);

/** Two cards that lean against each other, the left one in front. */
export const CardPair = ({ left, right }: Record<'left' | 'right', ReactNode>) => (
  <View style={styles.pair}>
    <View style={styles.left}>
      <PictureCard>{left}</PictureCard>
    </View>
    <View style={styles.right}>
      <PictureCard>{right}</PictureCard>
    </View>
  </View>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row' },
  left: { zIndex: 1, margin: 10, marginRight: -20, transform: [{ rotate: '-5deg' }] },
  right: { margin: 10, marginLeft: -20, transform: [{ rotate: '5deg' }] },
  picture: { position: 'absolute', top: -OVERFLOW, right: -OVERFLOW, bottom: -OVERFLOW, left: -OVERFLOW },
});
