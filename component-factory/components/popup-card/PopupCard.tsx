import { type ElementSizeKey, type PopupCardSpacing, useSize, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';
import { BaseCard, type BaseCardProps } from '#base-card/index.ts';
import { type PopperHandle, PopperV2, type PopperV2Props } from '#popper/index.ts';
import { PopupCardList } from './PopupCardList.tsx';
import { PopupCardListItem } from './PopupCardListItem.tsx';

export type PopupCardProps = {
  /** Drawn in place; a press on it opens the card. */
  anchor?: ReactNode;
  children?: ReactNode;
  spacing?: PopupCardSpacing;
  radius?: ElementSizeKey;
  layout?: BaseCardProps['layout'];
  /** The card is at least as wide as the anchor. */
  useAnchorWidth?: boolean;
  popper?: PopperV2Props & { popperRef?: Ref<PopperHandle> };
};

const Card = ({
  theme: { popupCard },
  anchor,
  children,
  spacing = 'medium',
  radius = 'mini',
  layout,
  useAnchorWidth = false,
  popper,
}: PopupCardProps & { theme: WithTheme<'popupCard'> }) => {
  const { size } = popupCard;
  const { popperRef, ...popperProps } = popper ?? {};
  return (
    <PopperV2
      ref={popperRef}
      gap={useSize()(size.popper.gap).container}
      overflowGap={0}
      popper={({ measurements }) => (
        <BaseCard
          {...size.card}
          minWidth={useAnchorWidth ? measurements.anchor.width : undefined}
          flexDirection="column"
          layout={layout}
          radius={radius}
          spacing={size.container.spacing[spacing]}
        >
          {children}
        </BaseCard>
      )}
      {...popperProps}
    >
      {anchor}
    </PopperV2>
  );
};

/** A card that opens beside its anchor. */
export const PopupCard = Object.assign(withTheme('popupCard')(Card), { List: PopupCardList, ListItem: PopupCardListItem });
