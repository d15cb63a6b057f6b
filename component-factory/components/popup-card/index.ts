export { PopupCard, type PopupCardProps } from './PopupCard.tsx';
export { PopupCardList, type PopupCardListProps } from './PopupCardList.tsx';
export { PopupCardListItem, type PopupCardListItemProps } from './PopupCardListItem.tsx';
