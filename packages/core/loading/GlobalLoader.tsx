import { type ReactElement, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { globalColor, GlobalLoading, setGlobalLoading } from './globalLoading.tsx';
import { Loader } from './Loader.tsx';

type Props = { loaderId: string; style?: StyleProp<ViewStyle>; children?: ReactElement; color?: string };

/** Dims what lies below while its id is loading. Its element becomes that of every loader without one. */
export const GlobalLoader = ({ loaderId, style, children, color = globalColor }: Props) => {
  const element = children ?? <GlobalLoading color={color} />;
  useEffect(() => setGlobalLoading(element));
  return <Loader loaderId={loaderId} loadingElement={<View style={[styles.overlay, style]}>{element}</View>} />;
};

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
    elevation: 1000,
  },
});
