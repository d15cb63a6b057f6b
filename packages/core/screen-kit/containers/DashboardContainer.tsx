/*
 * Draws a growing `BaseContainer` inside a flexible view, on a background colour that each brand
 * takes from its own theme.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystemTheme, withMultiApp } from '#screen-kit/brand/index.ts';
import { BaseContainer, type BaseContainerProps } from './BaseContainer.tsx';

const DashboardContainerCore = (props: BaseContainerProps) => (
  <View style={styles.container}>
    <BaseContainer grow {...props} />
  </View>
);

/**
 * The colour stands after the spread, so a caller's `backgroundColor` has no effect.
 */
const DashboardContainerTvq = (props: BaseContainerProps) => (
  <DashboardContainerCore {...props} backgroundColor={useDesignSystemTheme().colorPalette.color_01[70]} />
);

const DashboardContainerQx = (props: BaseContainerProps) => (
  <DashboardContainerCore {...props} backgroundColor={useDesignSystemTheme().colorPalette.color_01[50]} />
);

export const DashboardContainer = withMultiApp({ tvq: DashboardContainerTvq, qx: DashboardContainerQx });

/**
 * Fills spare height and gives way when there is too little.
 */
const styles = StyleSheet.create({ container: { flexGrow: 1, flexShrink: 1 } });
