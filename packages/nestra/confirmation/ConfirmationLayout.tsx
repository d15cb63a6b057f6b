import { Box, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { Header, type HeaderProps, KeyboardAwareScrollContainer, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_TRANSFER_HEIGHT } from './CardTransfer.tsx';
import { useBandLook } from './useBandLook.ts';

interface ConfirmationLayoutProps extends Pick<HeaderProps, 'headerTitle' | 'isDark' | 'onPressClose'> {
  /** On the coloured band. */
  title: ReactNode;
  /** Half of it stands on the band. */
  card: ReactNode;
  tip?: ReactNode;
  /** Stays at the bottom. */
  children: ReactNode;
}

/** What happens, with a card that shows it, and at the bottom what the customer confirms it with. */
export const ConfirmationLayout = ({ title, card, tip, children, ...header }: ConfirmationLayoutProps) => {
  const { height } = useScreenDimensions();
  const { bottom } = useSafeAreaInsets();
  const { colorPalette } = useDesignSystemTheme();
  const { color: backgroundColor } = useBandLook();
  return (
    <>
      <Header {...header} />
      <View style={[styles.page, { backgroundColor: colorPalette.color_01[50] }]}>
        <KeyboardAwareScrollContainer>
          <View style={[styles.content, { paddingBottom: bottom }]}>
            <View style={styles.top}>
              {/* Pulled down, the page shows more of the band. */}
              <View style={[styles.above, { height, backgroundColor }]} />
              <Box styles={{ flexDirection: 'column', backgroundColor }} sx={{ ph: 's7', ...(height < LOW_SCREEN ? TIGHT : LOOSE) }}>
                {title}
              </Box>
              <View style={[styles.behindCard, { backgroundColor }]} />
              <View style={styles.card}>{card}</View>
            </View>
            {tip}
            <View>{children}</View>
          </View>
        </KeyboardAwareScrollContainer>
      </View>
    </>
  );
};

/** There the button that confirms would lie below the edge. */
const LOW_SCREEN = 700;
const LOOSE = { pt: 's6', pb: 's7', gap: 's6' } as const;
const TIGHT = { pt: 's2', pb: 's5', gap: 's4' } as const;

const HALF = CARD_TRANSFER_HEIGHT / 2;
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  /** On a small screen the card throws its shadow on what follows. */
  top: { zIndex: 1 },
  above: { position: 'absolute', bottom: '100%', left: 0, right: 0 },
  behindCard: { height: HALF },
  card: { marginTop: -HALF },
});
