/*
 * Draws a direct debit as a list row with an icon, its name, its date line and, if given, a button
 * at the end. Row and button have separate press handlers. For screen readers the button is hidden
 * as an element of its own, and offer attaches its label and handler to the row.
 */
import { Box, type IconForm } from '@component-factory/base';
import { Card, ComposedElement } from '@component-factory/components';
import { getCategoryIcon } from '#components/getCategoryIcon.tsx';
import type { DirectDebitItem } from '#messages/index.ts';
import { PRESSED_OPACITY } from '../MessageCard.tsx';
import { DebitLine } from './DebitLine.tsx';

interface DebitRowProps {
  debit: DirectDebitItem;
  /** Its screen is about to open. */
  isPressed?: boolean;
  /**
   * For the row itself; the button brings its own handler.
   */
  onPress?: () => void;
  /** A button at the row's end. */
  button?: { label: string; glyph: IconForm; onPress?: () => void };
}

/** A screen reader takes a row as one element, so it is the row that offers the button. */
const offer = ({ label, onPress }: NonNullable<DebitRowProps['button']>) => ({
  native: { accessibilityActions: [{ name: 'button', label }], onAccessibilityAction: onPress },
});

/**
 * A button without onPress is still drawn, but the row then offers no action for it. The row's
 * action handler is button.onPress itself and doesn't look at the action's name, so a second
 * action would first have to be told apart from this one.
 */
export const DebitRow = ({ debit, isPressed = false, onPress, button }: DebitRowProps) => {
  // The logo comes first; the category code only matters for a debit without one.
  const { entityName, logo, categoryCode } = debit;
  return (
    <Card.TransactionListItem
      divider={false}
      onPress={onPress}
      accessibility={button?.onPress && offer(button)}
      containerProps={isPressed ? { opacity: PRESSED_OPACITY } : undefined}
      startContent={{
        mode: 'custom',
        modeIcon: 'full',
        icon: logo ? { source: logo, styles: { width: 22 } } : getCategoryIcon(categoryCode),
      }}
      middleContent={{
        title: { text: entityName, textProps: { textCase: 'lower', appearance: 'body-100-01', fontWeight: 'semiStrong' } },
        description: {
          type: 'custom',
          content: (
            <Box sx={{ pt: 's3' }} styles={{ flexDirection: 'column' }}>
              <DebitLine debit={debit} />
            </Box>
          ),
        },
      }}
      endContent={
        button && {
          type: 'custom',
          otherContent: (
            <ComposedElement
              size="xSmall"
              fill="color_02.100"
              icon={{ source: button.glyph, svgProps: { width: 32, height: 32 } }}
              onPress={button.onPress}
              accessibility={{ accessibilityRole: undefined, native: { accessible: false } }}
            />
          ),
        }
      }
    />
  );
};
