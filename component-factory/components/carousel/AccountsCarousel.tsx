/*
 * Fixes the carousel to snapping, centred account rows; these settings follow the caller's
 * properties and can't be overridden.
 */
import { AccountListItem, type AccountListItemProps } from '#account-list-item/index.ts';
import { Carousel, type CarouselProps } from './Carousel.tsx';

export type AccountsCarouselProps = Omit<CarouselProps<AccountListItemProps>, 'snap' | 'centered' | 'renderItem'>;

/**
 * Defined outside the component, so the carousel gets the same function on every render.
 */
const renderItem = ({ item }: { item: AccountListItemProps }) => <AccountListItem {...item} />;

/** Accounts to leaf through, the current one in the middle. */
export const AccountsCarousel = (props: AccountsCarouselProps) => <Carousel {...props} snap centered renderItem={renderItem} />;
