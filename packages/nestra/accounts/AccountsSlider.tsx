import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import {
  CarouselWithCustomPagination,
  ConvertPxToNumber,
  createLook,
  type PagedCarouselHandle,
  useDesignSystemTheme,
} from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import type { Ref } from 'react';
import type { MoneySlot } from '#records/types.ts';
import { ACCOUNT_SLIDER_ITEM_HEIGHT, SlotCard, type SlotCardProps } from './SlotCard.tsx';

export interface AccountsSliderProps extends Pick<SlotCardProps, 'privacy' | 'refAccountsDrawer'> {
  /** A card each. */
  moneySlots: readonly MoneySlot[];
  onIndexChanged?: (index: number) => void;
  title?: string;
  isLoading?: boolean;
  ref?: Ref<PagedCarouselHandle>;
}

const useLook = createLook({
  tvq: { title: 'subtitle-100-04', corner: 'xxxSmall' },
  qx: { title: 'body-200-02', corner: 'mini' },
} as const);

/** The accounts and vaults that an operation can work on, one card in view. */
export const AccountsSlider = ({
  moneySlots,
  privacy,
  refAccountsDrawer,
  onIndexChanged,
  title,
  isLoading = false,
  ref,
}: AccountsSliderProps) => {
  const { spacing, borderRadius } = useDesignSystemTheme();
  const look = useLook();
  return (
    <Box styles={{ width: '100%', flexDirection: 'column', overflow: 'hidden' }} sx={{ pt: 's7' }}>
      {title && (
        <Typography appearance={look.title} textCase="capitalize" sx={{ mh: 's7', mb: 's6' }}>
          {title}
        </Typography>
      )}
      <Box styles={{ flexDirection: 'column', height: ACCOUNT_SLIDER_ITEM_HEIGHT + ConvertPxToNumber(spacing.s7) }}>
        <CarouselWithCustomPagination
          ref={ref}
          data={moneySlots}
          onChange={onIndexChanged}
          renderItem={({ item }) => (
            <SlotCard slot={item} privacy={privacy} refAccountsDrawer={refAccountsDrawer} isAlone={moneySlots.length === 1} />
          )}
        />
        {isLoading && (
          <Box styles={{ position: 'absolute', top: 0, left: spacing.s6, right: spacing.s6, zIndex: 999 }}>
            <SkeletonLight width="100%" height={ACCOUNT_SLIDER_ITEM_HEIGHT} borderRadius={borderRadius[look.corner]} />
          </Box>
        )}
      </Box>
    </Box>
  );
};
