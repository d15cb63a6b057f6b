import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { TypographyHighlight } from '@vantor/core/widgets/chat';
import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import { ChipsQuickReply } from '#links/ChipsQuickReply.tsx';
import { type MatchPiece, toPieces } from '../search/toPieces.ts';
import type { HistoryViewProps } from './HistoryMessage.tsx';
import { textOf } from './textOf.ts';

const WHITE = 'color_01.50';
/** A mark moves no text. */
const CLOSE = { marginLeft: 0, marginRight: 0, paddingLeft: 0, paddingRight: 0 };

/** What was said, with the places that the customer looks for. */
export const HistoryBubble = ({ message, messageMatches, currentMatch }: HistoryViewProps<'Text' | 'QuickReply'>) => {
  const { colorPalette } = useDesignSystemTheme();
  const { component, messageId, isUserMessage, hideChips } = message;
  const record = textOf(component);
  if (!record?.text && !record?.textHtml) return null;

  const color = isUserMessage ? WHITE : undefined;
  const shades = isUserMessage ? colorPalette.color_02 : colorPalette.color_01;
  const drawPiece = ({ start, html, match }: MatchPiece) => {
    if (!match) return <HtmlToTypography key={start} html={html} color={color} />;
    const isCurrent = match === currentMatch;
    return (
      <TypographyHighlight key={start} alternativeStyleProperties={{ ...CLOSE, backgroundColor: shades[isCurrent ? 300 : 90] }}>
        <HtmlToTypography html={html} color={isCurrent ? WHITE : color} />
      </TypographyHighlight>
    );
  };
  const isOffer = component.uiComponentType === 'QuickReply' && component.quickReply?.hideOnClick;
  return (
    <ChatBubble
      variant={isUserMessage ? 'client' : 'bot'}
      text={
        messageMatches ? (
          toPieces(record, messageMatches).map(drawPiece)
        ) : (
          <HtmlToTypography html={record.textHtml} text={record.text} color={color} />
        )
      }
      quickReplies={
        isOffer && record.buttons?.length ? (
          <ChipsQuickReply messageId={messageId} buttons={record.buttons} hideButtons={hideChips} pressable={false} />
        ) : null
      }
    />
  );
};
