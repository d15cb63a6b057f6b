/*
 * Draws the layers for the host named root beside the page instead of inside it, lets a dialog
 * above hide the page from the screen reader, and adds the cover for second taps.
 */
import { PortalHost } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReadable } from './covering.ts';
import { usePlace } from './place.ts';
import { SecondTapCover, touchWatch } from './secondTap.tsx';

/** Draws the layers that its children open above themselves. */
export const LayerHost = ({ children }: { children: ReactNode }) => (
  <>
    <PortalHost name="root" />
    <View collapsable={false} style={styles.page} {...touchWatch} {...useReadable(usePlace())}>
      {children}
    </View>
    <SecondTapCover />
  </>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
