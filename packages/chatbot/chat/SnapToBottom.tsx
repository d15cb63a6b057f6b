import { LinearGradient, RoundButton, type RoundButtonProps } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';

const useAppearance = createLook<RoundButtonProps['appearance']>({ tvq: 'tertiary-100', qx: 'primary-50' });
const ICON = { source: AurelleIconSet.NavDown.Fill };
const FADE = [
  { value: '#ffffff', opacity: 0 },
  { value: '#ffffff', opacity: 80 },
] as const;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center', zIndex: 10, pointerEvents: 'box-none' },
  button: { position: 'absolute', bottom: 5, zIndex: 15 },
  fade: { width: '100%', height: 50, zIndex: 5, pointerEvents: 'none' },
});

/** Leads back to the newest message. */
export const SnapToBottom = ({ visible = false, onPress }: { visible?: boolean; onPress: () => void }) => {
  const { t } = useTranslation();
  const appearance = useAppearance();
  const accessibility = { accessibilityLabel: t('chatbot.homePage.toNewestMessage') };
  if (!visible) return null;
  return (
    <Animated.View entering={FadeInDown} exiting={FadeOutDown} style={styles.place}>
      {/* The dialog takes a focus in it for typing. */}
      <View style={styles.button} onFocus={(event) => event.stopPropagation()}>
        <RoundButton shadow variant="light" appearance={appearance} icon={ICON} accessibility={accessibility} onPress={onPress} />
      </View>
      <View style={styles.fade}>
        <LinearGradient colors={FADE} />
      </View>
    </Animated.View>
  );
};
