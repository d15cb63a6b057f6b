import { Box, type ImageSource } from '@component-factory/base';
import { Badge, ComposableTypography, ComposedElement, Typography } from '@component-factory/components';
import { Card as CardGlyph, Exclamation } from '@component-factory/icons/aurelle';
import { Images } from '@component-factory/theme-aurelle/assets';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { getCardImage } from '@vantor/core/screen-kit/images';
import { BankCard } from '@vantor/core/widgets/bank-card';
import { ReanimatedCarousel } from '@vantor/core/widgets/animated-carousel';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { type BotButton, type ComponentOf, readAmount } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useIsOpenChoice } from '#state/useIsOpenChoice.ts';
import { ChatRedirectChips } from './ChatRedirectChips.tsx';

type ChatCard = NonNullable<ComponentOf<'CardsCarousel'>['cardsCarousel']>['cards'][number];

interface ChatCardsCarouselProps {
  cards: readonly ChatCard[];
  buttons: readonly BotButton[];
  messageId: string;
}

const HEIGHT = 174;
const CARD = { width: 200, height: 170 };
const SCALES = { scale: [0.9, 1, 0.9] } as const;
/** Where the last digits of a hidden number begin. */
const TAIL = 10;
const BADGE_PLACE = { position: 'absolute', right: 2, bottom: 5 } as const;
const HELPER = { width: '90%', height: 158, flexDirection: 'column', alignItems: 'center', justifyContent: 'center' } as const;

const maskedNumberOf = ({ number = '' }: ChatCard) => number.replaceAll('x', '*');
const nameOf = (card: ChatCard) => `${card.cardName ?? ''} ${maskedNumberOf(card).slice(TAIL)}`.trim();

/** A card shows at once; the host's picture of it follows. */
const CardSlide = ({ card }: { card: ChatCard }) => {
  // A drawing is a function: it must not be called.
  const [picture, setPicture] = useState<ImageSource>(() => Images.CardVisaClassic);
  const { fiid = '', accountType = '' } = card;
  const balance = readAmount(card.balance) ?? Number.NaN;
  useEffect(() => {
    let isShown = true;
    void getCardImage(fiid, accountType).then((image) => isShown && setPicture(() => image));
    return () => {
      isShown = false;
    };
  }, [fiid, accountType]);
  const content = {
    name: card.cardName,
    amount: { value: balance, suffix: 'EUR', signed: balance < 0 },
    date: card.expiration,
    cardNumber: maskedNumberOf(card),
    customStyles: { paddingTop: 40 },
  };
  return <BankCard background={picture} content={content} />;
};

/** Stands for a card that isn't among the others. */
const HelperSlide = () => {
  const { t } = useTranslation();
  const { s3: borderRadius } = useDesignSystemTheme().spacing;
  return (
    <Box styles={{ ...HELPER, borderRadius }} sx={{ bg: 'color_01.70', pb: 's5' }}>
      <Box styles={{ position: 'relative' }}>
        <ComposedElement size="medium" mode="full" icon={{ source: CardGlyph.Outline }} fill="color_01.100" />
        <Badge.Icon
          size="xxxSmall"
          icon={{ source: Exclamation.Fill }}
          backgroundColor="color_01.100"
          contentColor="color_01.50"
          layout={BADGE_PLACE}
        />
      </Box>
      <ComposableTypography
        text={t('chatbot.cardCarousel.cardMessage')}
        textAlign="center"
        baseProps={{ appearance: 'body-100-02', lineHeight: 'distant' }}
        tags={{ b: { appearance: 'body-100-04' } }}
      />
      <Typography appearance="body-100-02">{t('chatbot.cardCarousel.cardMessageSubtitle')}</Typography>
    </Box>
  );
};

/** The customer's cards; what is chosen below concerns the one in front. */
export const ChatCardsCarousel = ({ cards, buttons, messageId }: ChatCardsCarouselProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { sendAction } = useChatTurns();
  const isOpen = useIsOpenChoice();
  const front = useRef(0);

  const choose = ({ nextFlow }: BotButton) => {
    if (!isOpen(messageId)) return undefined;
    const card = cards[front.current];
    if (!card) return sendAction({ type: 'MissingCard', label: t('chatbot.cardCarousel.lastCard') });
    const label = nameOf(card);
    if (!nextFlow) return sendAction({ type: 'SelectCard', label, selectCard: { selectedCardId: card.selectedCardId } });
    const { accountId: sourceAccount, id: cardId } = card;
    dispatch(
      ChatbotActions.cardManagementRequest({ localId: uuid(), sentText: label, sourceAccount, cardId, previousFlow: nextFlow, nextFlow }),
    );
  };
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <Box styles={{ height: HEIGHT }}>
        <ReanimatedCarousel
          data={[...cards, undefined]}
          itemDimensions={CARD}
          spaceBetweenItems={100}
          interpolators={SCALES}
          showNavigationDots
          onChange={(index) => (front.current = index)}
        >
          {(card) => (card ? <CardSlide card={card} /> : <HelperSlide />)}
        </ReanimatedCarousel>
      </Box>
      <ChatRedirectChips buttons={buttons} onPressChip={choose} />
    </Box>
  );
};
