import { Box } from '@component-factory/base';
import type { ParentScrollView } from '@vantor/core/widgets';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { TitleInfo } from '#components/title-info/TitleInfo.tsx';

interface ScrolledListsProps {
  title: string;
  subTitle: string;
  scroll: ParentScrollView;
  /** Leaves room for the buttons that lie over the end. */
  hasFooter: boolean;
  children: ReactNode;
}

/** What scrolls on a page where lists are put in order. */
export const ScrolledLists = ({ title, subTitle, scroll, hasFooter, children }: ScrolledListsProps) => (
  <Animated.ScrollView
    ref={scroll.scrollView}
    style={styles.page}
    contentContainerStyle={{ paddingBottom: hasFooter ? 150 : 32 }}
    bounces={false}
    showsVerticalScrollIndicator={false}
    scrollEventThrottle={16}
    onLayout={({ nativeEvent }) => scroll.scrollHeight.set(nativeEvent.layout.height)}
  >
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', mt: 's4' }}>
      <TitleInfo title={title} subTitle={subTitle} />
    </Box>
    {children}
  </Animated.ScrollView>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
