/*
 * Stacks a subscription's amount above its name, both centred. The amount takes separate props for
 * the tvq and qx looks, whereas the name differs between them in its typography alone.
 */
import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { Amount } from '#components/amounts/Amount.tsx';
import type { DmmSubscription } from '#state/subscriptions/types.ts';

/**
 * This is a hook although it is called in the middle of the JSX below. That works because the
 * component has no branch that could skip it.
 */
const useNameAppearance = createLook<TypographyAppearance>({ tvq: 'body-100-04', qx: 'body-100-03' });

/** How much a subscription is, and whose. */
export const SubscriptionDetailInfoBlock = ({ name, amount }: Pick<DmmSubscription, 'name' | 'amount'>) => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4' }}>
    <Amount
      amount={amount}
      tvq={{ size: 'xLarge', isText: true }}
      qx={{ appearance: 'headline-200-03', colorToken: 'primary-light', textAlign: 'center' }}
    />
    <Typography accessibilityRole="header" appearance={useNameAppearance()} colorToken="primary-light" textCase="upper" textAlign="center">
      {name}
    </Typography>
  </Box>
);
