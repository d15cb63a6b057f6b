import type { TypographyAppearance } from '@component-factory/base';
import { range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CharacterCell } from './CharacterCell.tsx';
import { Digit } from './Digit.tsx';

const HEIGHT = 28;
const isDigit = (character: string) => character >= '0' && character <= '9';

interface RollingNumberProps {
  value: number;
  /** The value as it is written. */
  number: string;
  digitAppearance: TypographyAppearance;
}

/** A number whose digits roll to a larger value; a smaller one is there at once. */
export const RollingNumber = ({ value, number, digitAppearance }: RollingNumberProps) => {
  const [last, setLast] = useState({ value, falls: 0 });
  if (!Object.is(value, last.value)) setLast({ value, falls: value < last.value ? last.falls + 1 : last.falls });
  return (
    <View key={last.falls} style={styles.number}>
      {/* Counted from the right, the units stay the units when the number gains a digit. */}
      {range(number.length).map((place) => {
        const character = number.at(-1 - place) ?? '';
        const Cell = isDigit(character) ? Digit : CharacterCell;
        return <Cell key={place} character={character} height={HEIGHT} appearance={digitAppearance} />;
      })}
    </View>
  );
};

const styles = StyleSheet.create({ number: { height: HEIGHT, flexDirection: 'row-reverse', overflow: 'hidden' } });
