export { Search, type SearchProps } from './Search.tsx';
export { SearchInput, type SearchInputProps } from './SearchInput.tsx';
