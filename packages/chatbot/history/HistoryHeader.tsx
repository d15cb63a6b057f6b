import { Box } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import { StyleSheet, View } from 'react-native';
import type { HistorySection } from './entries.ts';
import { HistoryDataInfo } from './HistoryDataInfo.tsx';

interface HistoryHeaderProps {
  /** Of the conversation at the top of the view. */
  section?: HistorySection;
  /** Messages go on behind it. */
  shadow: boolean;
  onHeight: (height: number) => void;
}

const useFadeHeight = createLook({ tvq: 18, qx: 12 });
const FADE = [
  { value: '#ffffff', opacity: 100 },
  { value: '#ffffff', opacity: 0 },
] as const;

/** Stays above the messages and names their conversation. */
export const HistoryHeader = ({ section, shadow, onHeight }: HistoryHeaderProps) => {
  const height = useFadeHeight();
  if (!section) return null;
  return (
    <View style={styles.header}>
      <Box sx={{ bg: 'color_01.50', pv: 's4' }} styles={{ justifyContent: 'center' }} onLayoutChanged={(layout) => onHeight(layout.height)}>
        <HistoryDataInfo {...section} />
      </Box>
      {shadow && (
        <View style={{ height }}>
          <LinearGradient colors={FADE} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
});
