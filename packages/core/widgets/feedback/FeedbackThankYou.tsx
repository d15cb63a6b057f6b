import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Check } from '@component-factory/icons/aurelle';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AccessibilityInfo } from 'react-native';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';

export const FeedbackThankYou = () => {
  const { t } = useTranslation();
  const green = useDesignSystemTheme().colorPalette.color_02[100];
  const [title, subtitle] = [t('shared.feedback.thankyou.title'), t('shared.feedback.thankyou.subTitle')];
  useEffect(() => AccessibilityInfo.announceForAccessibility(`${title} ${subtitle}`), [title, subtitle]);
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', flexGrow: 1 }} sx={{ mh: 's9' }}>
      <ComposedElement
        size="xxLarge"
        icon={{ source: Check.Outline }}
        fill="color_02.100"
        container={{ styles: { border: `2.5px solid ${green}` } }}
      />
      <Box sx={{ mt: 's7' }}>
        <Typography appearance="subtitle-200-04">{title}</Typography>
      </Box>
      <Box sx={{ mt: 's6' }} styles={{ flexDirection: 'column' }}>
        <Typography appearance="body-100-02" textAlign="center">
          {subtitle}
        </Typography>
      </Box>
    </Box>
  );
};
