import {
  Box,
  type ElementSizeKey,
  type TypographyAppearance,
  type TypographyColorToken,
  useColorToken,
  useCurrencyFormatter,
} from '@component-factory/base';
import { ComposedElement, TextBlock, Typography } from '@component-factory/components';
import { createLook, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmSubscription } from '#state/subscriptions/types.ts';
import { useFrequencyCopy } from './useFrequencyCopy.ts';

interface Look {
  logoSize: number;
  iconSize: ElementSizeKey;
  name: TypographyAppearance;
  frequency: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
}

const useLook = createLook<Look>({
  tvq: {
    logoSize: 48,
    iconSize: 'large',
    name: 'body-100-03',
    frequency: { appearance: 'microcopy-100-02', colorToken: 'secondary-light' },
  },
  qx: {
    logoSize: 40,
    iconSize: 'medium',
    name: 'body-200-02',
    frequency: { appearance: 'microcopy-75-01', colorToken: 'feedback-disabled-light' },
  },
});

const ICON = { width: 28, height: 28 };
const CENTERED = { alignItems: 'center' } as const;

const SubscriptionsListStartContent = ({ logo }: Pick<DmmSubscription, 'logo'>) => {
  const { logoSize, iconSize } = useLook();
  const backgroundColor = useColorToken()('color_01.70');
  const usualIcon = useGetMappingIcons()[IconsKeys.SubscriptionO];
  if (!logo)
    return <ComposedElement size={iconSize} icon={{ source: usualIcon, svgProps: ICON }} container={{ styles: { backgroundColor } }} />;
  return <ComposedElement size={iconSize} mode="full" icon={{ source: logo }} sizeOverride={{ width: logoSize, height: logoSize }} />;
};

const SubscriptionsListMiddleContent = ({ name, frequency }: Pick<DmmSubscription, 'name' | 'frequency'>) => {
  const look = useLook();
  const { getFrequencyCopy } = useFrequencyCopy();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'flex-start', flex: 1 }} sx={{ gap: 's1' }}>
      <Typography appearance={look.name} numberOfLines={2}>
        {name}
      </Typography>
      <Typography {...look.frequency}>{getFrequencyCopy(frequency)}</Typography>
    </Box>
  );
};

const AmountTvq = ({ amount }: { amount: number }) => (
  <TextBlock.Currency size="xxSmall" fontWeight="semiStrong" floatValue={amount} currency="€" />
);
const AmountQx = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  return <Typography appearance="body-100-02">{`${toCurrency(amount)} ${t('DMM.suffixValue')}`}</Typography>;
};
const SubscriptionsListEndContent = withMultiApp({ tvq: AmountTvq, qx: AmountQx });

/** Each opens with its payments. */
export const SubscriptionsList = ({ subscriptions }: { subscriptions: readonly DmmSubscription[] }) => {
  const { navigate } = useDmmNavigation();
  return subscriptions.map((subscription) => (
    <DmmNavigationListItem
      key={subscription.clientSubscriptionId}
      width="100%"
      startContent={{ content: <SubscriptionsListStartContent logo={subscription.logo} /> }}
      middleContent={{ content: <SubscriptionsListMiddleContent {...subscription} /> }}
      endContent={{ content: <SubscriptionsListEndContent amount={subscription.amount} />, containerProps: CENTERED }}
      onPress={() => navigate(DMMPaths.DMM_SUBSCRIPTION_DETAIL, { subscription })}
    />
  ));
};
