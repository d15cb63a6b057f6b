import { Platform } from '@component-factory/base';
import { ContainerWhiteGrow, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { GeneralViewDetailsContextProvider } from './GeneralViewDetailsContext.tsx';

/** The frame of the general view's detail pages. */
export const GeneralViewDetailsDisplayGroup = (props: ComponentProps<typeof ContainerWhiteGrow>) => {
  const backgroundColor = useDesignSystemTheme().colorPalette.color_01[50];
  return (
    <GeneralViewDetailsContextProvider>
      <KeyboardAvoidingView behavior={Platform.is('ios') ? 'padding' : 'height'} style={[styles.screen, { backgroundColor }]}>
        <ContainerWhiteGrow {...props} />
      </KeyboardAvoidingView>
    </GeneralViewDetailsContextProvider>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
