/*
 * Draws an account as an accordion item with two press areas: the header, which the caller may
 * lead elsewhere, and an arrow that opens and closes the body. Whether it is open is kept here,
 * and the caller hears of it through onPressExpandIcon just before it opens, in time to load what
 * the body shows. The currency is shared by the header's balance and the body's rows.
 */
import { Box, type ColorValue, type ImageSource, useThemeSpacing } from '@component-factory/base';
import {
  AccordionItem,
  type AccordionItemProps,
  AccountAvatar,
  ComposedElement,
  type LinkProps,
  Typography,
  useActionLabels,
} from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { type ReactNode, useState } from 'react';
import { PRESSED_OPACITY } from '../MessageCard.tsx';
import { BalanceAmount } from './BalanceAmount.tsx';
import { type BalanceRow, BalanceRows } from './BalanceRows.tsx';

interface ExpandableAccountItemProps extends Pick<AccordionItemProps, 'divider'> {
  /**
   * A title given as a string gets the type set here and at most two lines; any other node is
   * rendered as it comes. Only an undefined balance is left out, so 0 still shows.
   */
  header: { image?: ImageSource; title: ReactNode; balance?: number; iconColor?: ColorValue };
  body: { items: readonly BalanceRow[]; link?: LinkProps };
  currency?: string;
  /** Marks the favourite. */
  mainAccount?: boolean;
  /** What the header leads to is about to open. */
  isPressed?: boolean;
  /**
   * Without it the header isn't announced as a button, while the arrow works as before.
   */
  onPressHeader?: () => void;
  /** It is about to open. */
  onPressExpandIcon?: () => void;
}

/** A long name takes the line for itself. */
const TITLE_AND_BALANCE = { flex: 1, flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', columnGap: 12 } as const;

/** An account of the customer's that opens to what is on it. */
export const ExpandableAccountItem = ({
  header: { image, title, balance, iconColor = 'color_01.90' },
  body,
  currency,
  mainAccount = false,
  divider,
  isPressed = false,
  onPressHeader,
  onPressExpandIcon,
}: ExpandableAccountItemProps) => {
  const { s6 } = useThemeSpacing();
  const { info } = useActionLabels();
  const [expanded, setExpanded] = useState(false);
  // Tells the caller on the way open only. From closed, three presses open, close and open again,
  // and call onPressExpandIcon twice, so that callback has to cope with being called repeatedly.
  const toggle = () => {
    if (!expanded) onPressExpandIcon?.();
    setExpanded(!expanded);
  };

  const { NavUp, NavDown } = AurelleIconSet;
  // The arrow is a sibling of the pressable header, not its child, so pressing it doesn't run
  // onPressHeader. The accordion's own press is switched off below, which leaves toggle as the one
  // place that changes expanded.
  const header = (
    <Box styles={{ alignItems: 'center' }}>
      <Box
        onPress={onPressHeader}
        accessibility={onPressHeader && { accessibilityRole: 'button' }}
        sx={{ pt: 's5', pb: 's5' }}
        styles={{ flex: 1, alignItems: 'center', gap: 12, opacity: isPressed ? PRESSED_OPACITY : 1 }}
      >
        {image && <AccountAvatar size="medium" source={image} favorite={{ visible: mainAccount }} />}
        <Box styles={TITLE_AND_BALANCE}>
          {typeof title === 'string' ? (
            <Typography appearance="body-100-03" colorsLevel="primary" numberOfLines={2} styles={{ flexGrow: 1, flexShrink: 1 }}>
              {title}
            </Typography>
          ) : (
            title
          )}
          {balance !== undefined && (
            // On a phone, a row with a single child that grows and shrinks would never wrap for it.
            <Box styles={{ flexShrink: 1 }}>
              <BalanceAmount amount={balance} currency={currency} />
            </Box>
          )}
        </Box>
      </Box>
      <Box
        onPress={toggle}
        accessibility={{ accessibilityRole: 'button', accessibilityLabel: info, accessibilityState: { expanded } }}
        sx={{ p: 's5' }}
      >
        <ComposedElement size="xxSmall" fill={iconColor} icon={{ source: expanded ? NavUp.Fill : NavDown.Fill }} />
      </Box>
    </Box>
  );
  // Given to header and body alike, so that their edges line up.
  const inset = { paddingLeft: s6, paddingRight: s6 };
  return (
    <AccordionItem
      disableOnPress
      expanded={expanded}
      header={{ startContent: { content: header, containerProps: inset } }}
      body={{ content: <BalanceRows {...body} currency={currency} />, containerProps: inset }}
      divider={divider}
    />
  );
};
