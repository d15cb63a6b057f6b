import type { ElementSizeKey, ShadowName } from '@component-factory/base';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';

export type ShadowCardProps = {
  id?: string;
  style?: StyleProp<ViewStyle>;
  radius?: ElementSizeKey;
  height?: ViewStyle['height'];
  boxShadow?: ShadowName;
  children?: ReactNode;
};

/** A card with the theme's corners and shadow. */
export const ShadowCard = ({ id, style, radius = 'xxxSmall', height, boxShadow = 'shadow_03', children }: ShadowCardProps) => {
  const { borderRadius, boxShadows } = useDesignSystemTheme();
  const look = { borderRadius: borderRadius[radius], boxShadow: boxShadows[boxShadow] };
  return (
    <View id={id} style={[style, look, height !== undefined && { height }]}>
      {children}
    </View>
  );
};
