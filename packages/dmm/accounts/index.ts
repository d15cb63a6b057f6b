export { AccountsSelector } from './filter/AccountsSelector.tsx';
export { AccountsPage } from './setup/AccountsPage.tsx';
