export { AccountsSelector } from './filter/AccountsSelector.tsx';
