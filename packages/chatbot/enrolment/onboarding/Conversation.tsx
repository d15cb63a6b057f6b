import { useAnnouncement } from '@component-factory/base';
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { ChatOnboardingHeader } from './ChatOnboardingHeader.tsx';
import { type OnboardingChatItem, wordsOf } from './OnboardingChatItem.ts';
import { OnboardingItem } from './OnboardingItem.tsx';

interface ConversationProps {
  header: ReactNode;
  visibleMessages: readonly { position: number; item: OnboardingChatItem }[];
  onPressItem?: () => void;
  onPressClose: () => void;
}

const SHADOW_FROM = 20;

/** The messages so far; the latest one is always seen when it comes. */
export const Conversation = ({ header, visibleMessages, onPressItem, onPressClose }: ConversationProps) => {
  const list = useRef<ScrollViewInstance>(null);
  const [isScrolled, setIsScrolled] = useState(false);
  const latest = visibleMessages.at(-1)?.item;
  useAnnouncement(latest && wordsOf(latest));
  return (
    <>
      <ChatOnboardingHeader middleContent={header} showShadow={isScrolled} onPressClose={onPressClose} />
      <ScrollView
        ref={list}
        style={styles.list}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y >= SHADOW_FROM)}
        scrollEventThrottle={16}
      >
        <View accessibilityLiveRegion="polite">
          {visibleMessages.map(({ position, item }) => (
            <OnboardingItem key={position} item={item} onPress={onPressItem} />
          ))}
        </View>
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: 16 },
});
