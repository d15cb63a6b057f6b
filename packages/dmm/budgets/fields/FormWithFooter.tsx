import { Box, Platform, useSafeAreaInsets } from '@component-factory/base';
import { type DebounceButtonProps, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';

interface FormWithFooterProps {
  button: DebounceButtonProps;
  children: ReactNode;
}

const IS_IOS = Platform.is('ios');
const FOOTER_HEIGHT = 80;

/** A form and the button that ends it: the keyboard covers neither the button nor the field in use. */
export const FormWithFooter = ({ button, children }: FormWithFooterProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView enabled={!IS_IOS} behavior="padding" keyboardVerticalOffset={-bottom} style={styles.form}>
      <KeyboardAwareScrollContainer offsetkeyboardIOS={FOOTER_HEIGHT}>{children}</KeyboardAwareScrollContainer>
      <KeyboardStickyView enabled={IS_IOS} offset={{ opened: bottom }}>
        <Box styles={{ height: FOOTER_HEIGHT + bottom, paddingBottom: bottom, alignItems: 'center' }} sx={{ bg: 'color_01.50' }}>
          <ButtonApp fixedWidth {...button} />
        </Box>
      </KeyboardStickyView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({ form: { flex: 1 } });
