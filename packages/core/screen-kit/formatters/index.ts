export { formatPhoneNumberBaseOnPrefix } from './formatPhoneNumberBaseOnPrefix.ts';
export { normalizeTextToSearch, removeDiacritics } from './normalizeTextToSearch.ts';
