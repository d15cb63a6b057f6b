/*
 * Shows the first few direct debits, each with a button, above a footer that leads to the whole
 * list. Pressing a row asks for the debit's detail, pressing its button for the confirmation, both
 * through onRedirect; the footer uses onSeeMorePress. The list type settles the glyph and where
 * the footer leads.
 */
import { Box } from '@component-factory/base';
import { Card, DividerLine, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { DirectDebitItem } from '#messages/index.ts';
import { MessageCard } from '../MessageCard.tsx';
import { DebitRow } from './DebitRow.tsx';
import { DestinationCode } from './DestinationCode.ts';

interface DebitsListWithButtonsProps {
  data: readonly DirectDebitItem[];
  listType: 'ListActive' | 'ListInactive';
  /** The one whose screen is about to open. */
  pressed?: DirectDebitItem;
  /** What a debit's button does. */
  nameToggle: (debit: DirectDebitItem) => string;
  /**
   * Without it rows and buttons are still drawn, but have no press handler.
   */
  onRedirect?: (debit: DirectDebitItem, destination: DestinationCode) => void;
  /**
   * Without it the footer keeps its text but loses its link role.
   */
  onSeeMorePress?: (destination: DestinationCode, label: string) => void;
}

/**
 * Of five debits the first three are shown in the order given, of two both. The footer is there in
 * either case, and for an empty list as well.
 */
const SHOWN = 3;

/** The first debits, each with a button that switches it off or on, and the way to the others. */
export const DebitsListWithButtons = ({ data, listType, pressed, nameToggle, onRedirect, onSeeMorePress }: DebitsListWithButtonsProps) => {
  const { t } = useTranslation();
  const isActive = listType === DirectDebitUseCaseEnum.ListActive;
  // Stands for what the button does, not for how the debit is now: an active one gets Pause, an
  // inactive one Play.
  const glyph = isActive ? AurelleIconSet.Pause.Fill : AurelleIconSet.Play.Outline;
  // Serves both as the footer's text and as the label passed on, so what is sent matches what was
  // pressed.
  const seeMore = t('chatbot.homePage.chatMessages.directDebits.seeMore');
  return (
    <MessageCard>
      {data.slice(0, SHOWN).map((debit, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a debit may come without its number, and they never change
        <Fragment key={index}>
          <DebitRow
            debit={debit}
            isPressed={debit === pressed}
            onPress={onRedirect && (() => onRedirect(debit, DestinationCode.detail))}
            button={{ label: nameToggle(debit), glyph, onPress: onRedirect && (() => onRedirect(debit, DestinationCode.confirmation)) }}
          />
          <Box sx={{ ml: 's6', mr: 's6' }}>
            <DividerLine backgroundColor="color_01.70" />
          </Box>
        </Fragment>
      ))}
      <Card.Footer
        title={{
          mode: 'custom',
          content: (
            <Box
              onPress={onSeeMorePress && (() => onSeeMorePress(isActive ? DestinationCode.active : DestinationCode.inactive, seeMore))}
              accessibility={onSeeMorePress && { accessibilityRole: 'link' }}
            >
              <Typography appearance="microcopy-100-03" lineHeight="distant" sx={{ color: 'color_02.100' }}>
                {seeMore}
              </Typography>
            </Box>
          ),
        }}
      />
    </MessageCard>
  );
};
