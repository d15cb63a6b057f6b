export { ChatBalloon } from './ChatBalloon.tsx';
export { ChatInput, type ChatInputHandle, type ChatInputIcon, type ChatInputProps } from './ChatInput.tsx';
export { TypographyHighlight, useTypographyHighlightTheme } from './TypographyHighlight.tsx';
export { useChatBalloonTheme } from './useChatBalloonTheme.ts';
