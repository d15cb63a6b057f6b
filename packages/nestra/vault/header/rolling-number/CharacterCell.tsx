import type { TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { View } from 'react-native';

export interface CharacterCellProps {
  character: string;
  height: number;
  appearance: TypographyAppearance;
}

export const CharacterCell = ({ character, height, appearance }: CharacterCellProps) => (
  <View style={{ height, alignItems: 'center', justifyContent: 'center' }}>
    <Typography appearance={appearance} colorToken="primary-dark">
      {character}
    </Typography>
  </View>
);
