export { NavigationList, type NavigationListProps } from './NavigationList.tsx';
export { NavigationListItem, type NavigationListItemProps, type NavigationListItemSlot } from './NavigationListItem.tsx';
