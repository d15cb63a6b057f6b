import { DividerLine } from '@component-factory/components';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { DirectDebitItem } from '#messages/index.ts';
import { DebitRow } from './DebitRow.tsx';
import { DestinationCode } from './DestinationCode.ts';

interface DebitsListWithoutButtonsProps {
  data: readonly DirectDebitItem[];
  onRedirect?: (debit: DirectDebitItem, destination: DestinationCode) => void;
}

const styles = StyleSheet.create({ list: { maxHeight: 243 } });

/** Debits of which one is to be switched off or on. */
export const DebitsListWithoutButtons = ({ data, onRedirect }: DebitsListWithoutButtonsProps) => (
  <ScrollView style={styles.list} nestedScrollEnabled keyboardShouldPersistTaps="handled">
    {data.map((debit, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a debit may come without its number, and they never change
      <View key={index}>
        <DividerLine />
        <DebitRow debit={debit} onPress={onRedirect && (() => onRedirect(debit, DestinationCode.confirmation))} />
      </View>
    ))}
  </ScrollView>
);
