import { useSafeAreaInsets } from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { BaseContainer } from '@vantor/core/screen-kit/containers';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TTSProvider } from '#speech/TTSProvider.tsx';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectChatDialogMessages } from '#state/selectors.ts';
import { MessagesDelayProvider } from './MessagesDelayProvider.tsx';

const useShade = createLook<50 | 60>({ tvq: 50, qx: 60 });
const WHITE = 'white';
/** What the lower safe area is higher than the input's own space. */
const INPUT_SPACE = 16;

const selectHasMessages = (state: ChatbotRootState) => selectChatDialogMessages(state).length > 0;

/** Keeps the chat clear of the phone's edges and of its keyboard, and holds what its messages share. */
export const ChatbotContainer = ({ children }: { children: ReactNode }) => {
  const { top, bottom } = useSafeAreaInsets();
  const chatBackground = useDesignSystemTheme().colorPalette.color_01[useShade()];
  const backgroundColor = useSelector(selectHasMessages) ? chatBackground : WHITE;
  const screen = { flex: 1, backgroundColor };
  return (
    <TTSProvider>
      <View style={[screen, { paddingTop: top, paddingBottom: bottom }]}>
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={Math.max(0, bottom - INPUT_SPACE)} style={screen}>
          <MessagesDelayProvider>
            <BaseContainer fullCenter backgroundColor={WHITE}>
              {children}
            </BaseContainer>
          </MessagesDelayProvider>
        </KeyboardAvoidingView>
      </View>
    </TTSProvider>
  );
};
