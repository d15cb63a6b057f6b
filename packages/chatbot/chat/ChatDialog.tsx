import { cssUnitToNumber, useThemeSpacing } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { memo, useCallback } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ChatbotFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { ConversationMessage } from '#messages/index.ts';
import { messageKinds } from '#messages/messageKinds.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatMessage } from './ChatMessage.tsx';
import { ChatOfflineBubble } from './ChatOfflineBubble.tsx';
import { keyOf } from './flattenMessages.ts';
import { RESIZING } from './resizing';
import { SecondTapShield } from './SecondTapShield.tsx';
import { isSequential } from './sequences.ts';
import { SnapToBottom } from './SnapToBottom.tsx';
import { useDialogScroll } from './useDialogScroll.ts';
import { useFirstMessage } from './useFirstMessage.ts';
import { useFlattenedMessages } from './useFlattenedMessages.ts';
import { useReadAnswers } from './useReadAnswers.ts';
import { useWalkthrough } from './useWalkthrough.ts';

const DRAW_DISTANCE = Dimensions.get('screen').height;
const FROM_BOTTOM = { startRenderingFromBottom: true, animateAutoScrollToBottom: true };
const TYPING = <ChatBubble variant="bot" typing />;
const SHADOW = [
  { value: '#000000', opacity: 5 },
  { value: '#000000', opacity: 0 },
] as const;

const selectIsTyping = ({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus === BotMessageStatus.Loading;
/** Messages of a type take over each other's views, but for what the customer is typing into: that stays where it is. */
const typeOf = ({ component: { uiComponentType }, isNewMessage, messageId }: ConversationMessage) =>
  isNewMessage && messageKinds[uiComponentType] === 'form' ? messageId : uiComponentType;

const styles = StyleSheet.create({
  dialog: { flex: 1, width: '100%' },
  /** Has its new height at once: cut by the dialog's own, the newest message would be gone while the keyboard goes. */
  content: { flex: 1, overflow: 'hidden' },
  /** Where the first messages will stand. */
  beginning: { flex: 1, justifyContent: 'flex-end' },
  shadow: { position: 'absolute', top: 0, right: 0, left: 0, height: 50, zIndex: 1, pointerEvents: 'none' },
});

/** The conversation. */
export const ChatDialog = memo(() => {
  const items = useFlattenedMessages();
  const isConnected = useIsConnected();
  const isTyping = useSelector(selectIsTyping);
  const paddingHorizontal = cssUnitToNumber(useThemeSpacing().s5);
  const { isBelowTop, isAway, scrollToEnd, writing, scrolling } = useDialogScroll(items, isTyping);
  useFirstMessage();
  useWalkthrough();
  useReadAnswers(items);
  useFocusEffect(useCallback(() => ChatbotFirebaseScreenEventsCreators.showChat(), []));

  const drawItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ConversationMessage>) => <ChatMessage message={item} isSequential={isSequential(items, index)} />,
    [items],
  );
  return (
    <Animated.View {...writing} layout={RESIZING} style={styles.dialog} testID="chat-dialog">
      <View style={styles.content}>
        {isBelowTop && (
          <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.shadow}>
            <LinearGradient colors={SHADOW} />
          </Animated.View>
        )}
        {items.length === 0 && isConnected === false && <ChatOfflineBubble />}
        {items.length === 0 && isTyping && <View style={[styles.beginning, { paddingHorizontal }]}>{TYPING}</View>}
        {items.length > 0 && (
          <FlashList
            {...scrolling}
            data={items}
            renderItem={drawItem}
            keyExtractor={keyOf}
            getItemType={typeOf}
            ListFooterComponent={isTyping ? TYPING : null}
            maintainVisibleContentPosition={FROM_BOTTOM}
            drawDistance={DRAW_DISTANCE}
            contentContainerStyle={{ paddingHorizontal }}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="interactive"
            scrollEventThrottle={16}
          />
        )}
        <SnapToBottom visible={isAway} onPress={scrollToEnd} />
        <SecondTapShield items={items} />
      </View>
    </Animated.View>
  );
});
