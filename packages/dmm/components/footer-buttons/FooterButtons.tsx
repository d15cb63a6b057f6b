import { Box } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { DebounceButton, type DebounceButtonProps } from '@vantor/core/screen-kit';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, type Edges } from 'react-native-safe-area-context';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';

export interface FooterButtonProps extends Pick<
  DebounceButtonProps,
  'onPress' | 'appearance' | 'size' | 'operationStatus' | 'leftIcon' | 'rightIcon'
> {
  label: string;
  isButtonDisabled?: boolean;
}

interface FooterButtonsProps {
  primaryButton: FooterButtonProps;
  secondaryButton?: FooterButtonProps;
}

const BOTTOM: Edges = ['bottom'];
const COLORS = [
  { value: 'color_01.50', opacity: 0 },
  { value: 'color_01.50', opacity: 100 },
] as const;

const FooterButton = ({ label, isButtonDisabled, ...props }: FooterButtonProps) => (
  <DebounceButton fixedWidth size={BUTTON_SIZE} disabled={isButtonDisabled} {...props}>
    {label}
  </DebounceButton>
);

/** Lies over the end of a page, which scrolls below it and fades out. */
export const FooterButtons = ({ primaryButton, secondaryButton }: FooterButtonsProps) => (
  <View style={styles.footer}>
    <View style={[styles.fade, { height: secondaryButton ? 60 : 50 }]}>
      <LinearGradient colors={COLORS} angle={180} />
    </View>
    <Box sx={{ bg: 'color_01.50' }} styles={{ width: '100%' }}>
      <SafeAreaView edges={BOTTOM} style={[styles.buttons, { minHeight: secondaryButton ? 110 : 80 }]}>
        <FooterButton appearance="primary" {...primaryButton} />
        {secondaryButton && <FooterButton appearance="ghost" {...secondaryButton} />}
      </SafeAreaView>
    </Box>
  </View>
);

const styles = StyleSheet.create({
  footer: { position: 'absolute', bottom: 0, width: '100%', pointerEvents: 'box-none' },
  fade: { width: '100%', pointerEvents: 'none' },
  buttons: { width: '100%', alignItems: 'center', justifyContent: 'flex-start' },
});
