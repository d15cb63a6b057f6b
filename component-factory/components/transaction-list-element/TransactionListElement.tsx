import { Box, withTheme, type WithTheme } from '@component-factory/base';
import { useActionLabels } from '#header-title/index.ts';
import { List } from '#list/index.ts';
import { RoundIcon } from '#round-icon/index.ts';
import { ListRow, TextPair } from '#row-parts/index.ts';
import { EndControl } from './EndControl.tsx';
import type { TransactionListElementProps } from './types.ts';

/** A screen reader takes a row that can be pressed as one element, so it is the row that offers the menu. */
const offering = (label: string, open: () => void, given: TransactionListElementProps['accessibility']) => ({
  ...given,
  native: { ...given?.native, accessibilityActions: [{ name: 'menu', label }], onAccessibilityAction: open },
});

const Element = ({
  theme: { transactionList },
  startContent,
  middleContent,
  endContent,
  accessibility,
  ...row
}: TransactionListElementProps & { theme: WithTheme<'transactionList'> }) => {
  const { more } = useActionLabels();
  const { size } = transactionList.item;
  const openMenu = row.onPress && endContent?.type === 'menu' ? endContent.onPress : undefined;
  return (
    <ListRow {...row} look={size} accessibility={openMenu ? offering(more, openMenu, accessibility) : accessibility}>
      {startContent && (
        <List.Content {...size.startContent.containerProps}>
          <RoundIcon {...startContent} />
        </List.Content>
      )}
      {middleContent && (
        <List.Content {...size.middleContent.containerProps}>
          <TextPair {...middleContent} look={size.middleContent} />
        </List.Content>
      )}
      {endContent && (
        <List.Content {...size.endContent.containerProps}>
          {endContent.textsContent && (
            <Box styles={size.endContent.typography.containerProps}>
              <TextPair {...endContent.textsContent} look={size.endContent.typography} />
            </Box>
          )}
          <EndControl end={endContent} title={middleContent?.title} isOffered={openMenu !== undefined} />
        </List.Content>
      )}
    </ListRow>
  );
};

/** The row of a movement of money: an icon, texts, the amount and a control. */
export const TransactionListElement = withTheme('transactionList')(Element);
