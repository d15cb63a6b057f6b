import { useCurrencyFormatter } from '@component-factory/base';
import { TransactionListElement, type TransactionListElementProps } from '@component-factory/components';
import { Edit, Nestra, Rules, TransferAccount } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { View } from 'react-native';
import { EventType } from '#enums/EventType.ts';
import type { VaultEvent } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { editIconEvents, isMovement, ruleIconEvents } from './eventGroups.ts';
import { Highlight } from './Highlight.tsx';
import { signOf } from './signOf.ts';

interface RenderItemProps {
  item: VaultEvent;
  /** What the vault held afterwards is hidden. */
  privacy: boolean;
}

const useColors = createLook({
  tvq: { icon: 'color_02.100', credit: 'color_06.300', debit: 'color_01.400' },
  qx: { icon: 'color_01.500', credit: 'color_02.100', debit: 'color_01.500' },
} as const);

const getIcon = (type: EventType) => {
  if (editIconEvents.has(type)) return Edit.Outline;
  if (ruleIconEvents.has(type)) return Rules.Outline;
  return type === EventType.CreditExternalTransfer ? TransferAccount.Outline : Nestra.Outline;
};

const useAmounts = ({ item, privacy }: RenderItemProps): TransactionListElementProps['endContent'] => {
  const { credit, debit } = useColors();
  const formatter = useCurrencyFormatter();
  const { transactionHistory: movement } = item;
  if (!movement) return undefined;
  const format = (amount: number) => formatter(amount, Number.isInteger(amount));
  const sign = signOf(movement);
  const after = privacy ? undefined : movement.vaultBalanceAfterTransaction;
  return {
    textsContent: {
      title: {
        text: sign + format(Math.abs(movement.amount)),
        textProps: { sx: { color: sign === '+' ? credit : debit } },
      },
      description:
        after === undefined
          ? undefined
          : { text: format(after), textProps: { appearance: 'microcopy-100-02', sx: { color: 'color_01.200' } } },
    },
  };
};

/** What happened to the vault. A movement of money opens its details. */
export const RenderItem = ({ item, privacy }: RenderItemProps) => {
  const { icon } = useColors();
  const { navigate } = useNestraNavigation();
  const { id, eventType, description, transactionHistory } = item;
  return (
    <View>
      {transactionHistory?.unseenTransaction && <Highlight key={id} />}
      <TransactionListElement
        containerProps={{ padding: '12px 24px', alignItems: 'center', backgroundColor: 'transparent' }}
        startContent={{ icon: { source: getIcon(eventType), svgProps: { fill: icon } }, color: 'color_01.70' }}
        middleContent={{ title: { text: description, textProps: { appearance: 'body-100-03', textCase: 'none' } } }}
        endContent={useAmounts({ item, privacy })}
        onPress={isMovement(eventType) ? () => navigate(NestraPaths.NESTRA_TRANSFER_DETAILS, { item }) : undefined}
      />
    </View>
  );
};
