import { Box, useColorToken } from '@component-factory/base';
import { ComposedElement, DividerLine, TextBlock, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import type { DmmSubscription } from '#state/subscriptions/types.ts';

interface SubscriptionProps {
  subscription: DmmSubscription;
  /** No line follows it. */
  isLastSubscription: boolean;
}

const ICON = { width: 22, height: 22 };

const useLook = createLook({
  tvq: {
    title: { appearance: 'microcopy-50-04' },
    textBlock: { size: 'xxSmall', fontWeight: 'semiStrong' },
    elementMode: 'full',
  },
  qx: {
    title: { appearance: 'microcopy-75-03', colorToken: 'primary-light' },
    textBlock: { size: 'xxxSmall', fontWeight: 'strong' },
    elementMode: 'inner',
  },
} as const);

/** A payment that comes back. */
export const Subscription = ({ subscription, isLastSubscription }: SubscriptionProps) => {
  const { title, textBlock, elementMode } = useLook();
  const { t } = useTranslation();
  const backgroundColor = useColorToken()('color_01.70');
  const usualIcon = useGetMappingIcons()[IconsKeys.SubscriptionO];
  const { name, logo, amount } = subscription;
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box styles={{ alignItems: 'center' }}>
        <ComposedElement
          size="small"
          mode={elementMode}
          icon={logo ? { source: logo } : { source: usualIcon, svgProps: ICON }}
          container={{ styles: { backgroundColor } }}
        />
        <Box sx={{ flexDirection: 'column', flexShrink: 1, pl: 's4' }}>
          <Typography {...title} numberOfLines={1} sx={{ mb: 's1' }}>
            {name}
          </Typography>
          <TextBlock.Currency {...textBlock} floatValue={amount} currency={t('DMM.suffixValue')} />
        </Box>
      </Box>
      {!isLastSubscription && (
        <Box sx={{ mv: 's4' }}>
          <DividerLine size="90%" backgroundColor="color_01.80" />
        </Box>
      )}
    </Box>
  );
};
