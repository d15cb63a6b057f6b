export { CategoryListItem, type CategoryListItemProps } from './CategoryListItem.tsx';
