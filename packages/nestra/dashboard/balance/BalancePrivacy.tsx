import { Box, type ElementSizeKey, type IconForm, type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Show } from '@component-factory/icons/aurelle';
import { EyeView } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import Animated, { FadeIn } from 'react-native-reanimated';

interface Look {
  value: TypographyAppearance;
  /** Of the currency, if it is written. */
  currency?: TypographyAppearance;
  icon: IconForm;
  iconSize: ElementSizeKey;
  label: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: { value: 'subtitle-200-02', currency: 'body-75-02', icon: Show.Outline, iconSize: 'small', label: 'subtitle-100-06' },
  qx: { value: 'headline-400-02', icon: EyeView.Fill, iconSize: 'xSmall', label: 'subtitle-100-03' },
});

const SHOWN_FOR = 5000;
const ENTRANCE = FadeIn.duration(600);

const Appearing = ({ align, children }: { align: 'center' | 'baseline'; children: ReactNode }) => (
  <Animated.View entering={ENTRANCE} style={{ flexDirection: 'row', alignItems: align }}>
    {children}
  </Animated.View>
);

interface BalancePrivacyProps {
  value: number;
  privacyOn: boolean;
  onPrivacyChange: (privacy: boolean) => void;
}

/** An amount, or what stands in its place while it is hidden. A tap shows it for a while. */
export const BalancePrivacy = ({ value, privacyOn, onPrivacyChange }: BalancePrivacyProps) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const look = useLook();
  const isCounting = useRef(false);

  const reveal = () => {
    onPrivacyChange(false);
    if (isCounting.current) return;
    isCounting.current = true;
    // Not to be cleared: what was shown is hidden again, even if this amount has gone.
    setTimeout(() => {
      isCounting.current = false;
      onPrivacyChange(true);
    }, SHOWN_FOR);
  };
  return (
    <Box onPress={reveal} hitSlop={10} accessibility={{ accessibilityRole: 'button' }}>
      {privacyOn ? (
        <Appearing key="hidden" align="center">
          <ComposedElement size={look.iconSize} icon={{ source: look.icon }} fill="color_02.100" />
          <Typography appearance={look.label} colorToken="primary-light" sx={{ ml: 's2' }}>
            {t('nestra.dashboard.hiddenBalance.currentAccount')}
          </Typography>
        </Appearing>
      ) : (
        <Appearing key="shown" align="baseline">
          <Typography appearance={look.value}>{format(value, Number.isInteger(value))}</Typography>
          {look.currency && (
            <Typography appearance={look.currency} sx={{ ml: 's2' }}>
              {t('nestra.currency')}
            </Typography>
          )}
        </Appearing>
      )}
    </Box>
  );
};
