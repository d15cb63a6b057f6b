import { formatPhoneNumberBaseOnPrefix } from '@vantor/core/screen-kit/formatters';
import { formatAccountNumber } from '@vantor/core/utilities';
import type { TFunction } from 'i18next';
import { HOME, isSameNumber, numberOf } from './contacts.ts';
import {
  type AutoCompleteBeneficiary,
  type BeneficiaryListItem,
  isBeneficiary,
  type MbWayContact,
  type ParsedContact,
} from './receivers.ts';

const FAVOURITE = 'Favourite';

export const contactItem = (contact: MbWayContact, transferType?: string): BeneficiaryListItem => ({
  id: contact.id,
  accountName: contact.name,
  accountNumber: numberOf(contact),
  type: 'MbWay',
  transferType,
  thumbnailPath: contact.thumbnailPath,
  hasMbWay: contact.hasMbWay,
  receiver: contact,
});

export const beneficiaryItem = (beneficiary: AutoCompleteBeneficiary, transferType?: string): BeneficiaryListItem => ({
  id: beneficiary.autoCompleteId,
  accountName: beneficiary.autoCompleteName ?? '',
  accountNumber: beneficiary.accountNumber,
  type: beneficiary.autoCompleteType,
  transferType,
  receiver: beneficiary,
});

/** Whether a contact is the person of a row. People can share a name, but neither an id nor a number; a beneficiary has only the name. */
export const isSamePerson = ({ id, accountName, receiver }: BeneficiaryListItem, contact: ParsedContact): boolean =>
  isBeneficiary(receiver) ? contact.name === accountName : contact.id === id || isSameNumber(contact, receiver);

/** Adds a receiver who isn't in the list yet; a favourite takes the place of the same one who is none. */
export const removeDuplicated = (list: readonly BeneficiaryListItem[], item: BeneficiaryListItem): readonly BeneficiaryListItem[] => {
  const known = list.find(({ accountName, accountNumber }) => accountName === item.accountName && accountNumber === item.accountNumber);
  if (!known) return [...list, item];
  if (known.type === FAVOURITE || item.type !== FAVOURITE) return list;
  return [...list.filter((other) => other !== known), item];
};

/** By character codes. */
export const orderByName = (first: BeneficiaryListItem, second: BeneficiaryListItem): number =>
  Number(first.accountName > second.accountName) - Number(first.accountName < second.accountName);

/** How the customer knows the number: a contact's as a phone's, a beneficiary's as an account's. */
export const shownNumber = ({ accountNumber, receiver }: BeneficiaryListItem, t: TFunction): string => {
  if (!accountNumber) return t('chatbot.homePage.chatMessages.transfer.withoutNumber');
  return isBeneficiary(receiver)
    ? (formatAccountNumber(accountNumber) ?? '')
    : formatPhoneNumberBaseOnPrefix(receiver.prefix || HOME, receiver.phoneNumber);
};

const initialOf = ([initial = '']: string) => initial;

/** Of the first and the last name. */
export const getInitials = (name: string): string => {
  const names = name.split(' ');
  return initialOf(names.at(0) ?? '') + initialOf(names.at(-1) ?? '') || '?';
};
