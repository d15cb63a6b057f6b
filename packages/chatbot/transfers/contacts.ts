import { getPermission } from '@vantor/core/phone';
import Contacts from 'react-native-contacts';
import { check } from 'react-native-permissions';
import type { ParsedContact } from './receivers.ts';

/** Three digits of the country, then nine of its own. */
const WITH_PREFIX = /^(\d{3})(\d{9})$/;

/** As of now; the customer isn't asked. */
export const canReadContacts = async (): Promise<boolean> => {
  const status = await check(getPermission('readContacts'));
  return status === 'granted' || status === 'limited';
};

/** The phone numbers of the contacts that match a name. Without one there are none: the others are nobody's business. */
export const getParsedContactsMbway = async (text = ''): Promise<ParsedContact[]> => {
  if (!text.trim()) return [];
  const contacts = await Contacts.getContactsMatchingString(text);
  return contacts.flatMap(({ recordID: id, givenName, middleName, familyName, company, phoneNumbers, thumbnailPath }) => {
    const name = [givenName, middleName, familyName].join(' ').replaceAll(/\s+/g, ' ').trim() || (company ?? '');
    return phoneNumbers.flatMap(({ number }) => {
      const digits = number.replaceAll(/\D/g, '');
      const [, prefix = '', phoneNumber = digits] = WITH_PREFIX.exec(digits) ?? [];
      return digits ? [{ id, name, prefix, phoneNumber, thumbnailPath }] : [];
    });
  });
};

/** All its digits. */
export const numberOf = ({ prefix, phoneNumber }: Pick<ParsedContact, 'prefix' | 'phoneNumber'>) => prefix + phoneNumber;

/** The contact with a number; one that is saved without the country's prefix only where nobody has the whole number. */
export const findContact = <Contact extends ParsedContact>(contacts: readonly Contact[], prefix: string, telephone: string) =>
  contacts.find((contact) => numberOf(contact) === prefix + telephone) ?? contacts.find((contact) => numberOf(contact) === telephone);
