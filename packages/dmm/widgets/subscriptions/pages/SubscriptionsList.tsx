/*
 * Turns subscriptions into rows that can be pressed, with a logo or icon at the start, the name
 * and frequency in the middle and the amount at the end. A press opens the detail page and hands
 * it the whole subscription. Both content components read their sizes and text styles from one
 * look, so the rows change together when it does.
 */
import { Box, type ElementSizeKey, type TypographyAppearance, useColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { Amount } from '#components/amounts/Amount.tsx';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmSubscription } from '#state/subscriptions/types.ts';
import { useFrequencyCopy } from './useFrequencyCopy.ts';

/**
 * iconSize goes to the element with or without a logo, while logoSize is used for logos alone.
 */
interface Look {
  logoSize: number;
  iconSize: ElementSizeKey;
  name: TypographyAppearance;
  frequency: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: {
    logoSize: 48,
    iconSize: 'large',
    name: 'body-100-03',
    frequency: 'microcopy-100-02',
  },
  qx: {
    logoSize: 40,
    iconSize: 'medium',
    name: 'body-200-02',
    frequency: 'microcopy-75-01',
  },
});

/**
 * The constants below stand outside the components, so the rows share the same objects from render
 * to render.
 */
const ICON = { width: 28, height: 28 };
/**
 * The keys match the props of Amount, which takes the two looks side by side. The const assertion
 * keeps the sizes and appearances as literal types instead of widening them to string.
 */
const AMOUNT = { tvq: { size: 'xxSmall', fontWeight: 'semiStrong' }, qx: { appearance: 'body-100-02' } } as const;
const CENTERED = { alignItems: 'center' } as const;

const SubscriptionsListStartContent = ({ logo }: Pick<DmmSubscription, 'logo'>) => {
  const { logoSize, iconSize } = useLook();
  const backgroundColor = useColorToken()('color_01.70');
  const usualIcon = useGetMappingIcons()[IconsKeys.SubscriptionO];
  // An icon is drawn at its own 28 by 28 on a coloured background. The hooks above run for logos
  // too, so that their order doesn't depend on the subscription.
  if (!logo)
    return <ComposedElement size={iconSize} icon={{ source: usualIcon, svgProps: ICON }} container={{ styles: { backgroundColor } }} />;
  // A logo fills the element, and its width and height are set outright: 48 under tvq and 40 under
  // qx.
  return <ComposedElement size={iconSize} mode="full" icon={{ source: logo }} sizeOverride={{ width: logoSize, height: logoSize }} />;
};

const SubscriptionsListMiddleContent = ({ name, frequency }: Pick<DmmSubscription, 'name' | 'frequency'>) => {
  const look = useLook();
  // Without a frequency getFrequencyCopy returns undefined, so the second line has no text and the
  // row is still drawn.
  const { getFrequencyCopy } = useFrequencyCopy();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'flex-start', flex: 1 }} sx={{ gap: 's1' }}>
      <Typography appearance={look.name} numberOfLines={2}>
        {name}
      </Typography>
      <Typography appearance={look.frequency} colorToken="secondary-light">
        {getFrequencyCopy(frequency)}
      </Typography>
    </Box>
  );
};

/** Each opens with its payments. */
export const SubscriptionsList = ({ subscriptions }: { subscriptions: readonly DmmSubscription[] }) => {
  const { navigate } = useDmmNavigation();
  // The clientSubscriptionId is the React key and must be unique within the list. The detail page
  // doesn't look the subscription up again, so the parameter has to carry everything it shows,
  // including the ids of the payments.
  return subscriptions.map((subscription) => (
    <DmmNavigationListItem
      key={subscription.clientSubscriptionId}
      width="100%"
      startContent={{ content: <SubscriptionsListStartContent logo={subscription.logo} /> }}
      middleContent={{ content: <SubscriptionsListMiddleContent {...subscription} /> }}
      endContent={{ content: <Amount amount={subscription.amount} {...AMOUNT} />, containerProps: CENTERED }}
      onPress={() => navigate(DMMPaths.DMM_SUBSCRIPTION_DETAIL, { subscription })}
    />
  ));
};
