import { getPermission } from '@vantor/core/phone';
import Contacts from 'react-native-contacts';
import { check } from 'react-native-permissions';
import type { MbWayContact, ParsedContact } from './receivers.ts';

/** The country's code, at the start of a whole number: none of them begins another. */
const COUNTRY = /^(?:1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;
/** Of a whole number that is saved without a + or 00 before it. */
const WHOLE_LENGTH = 12;

/** What is dialled once somebody has answered. */
const EXTENSION = /[,;].*/;

const splitNumber = (number: string): Pick<ParsedContact, 'prefix' | 'phoneNumber'> => {
  const written = number
    .replace(EXTENSION, '')
    .replaceAll(/\(0\)|[^\d+]/g, '')
    .replace(/^00/, '+');
  const digits = written.replaceAll('+', '');
  const isWhole = written.startsWith('+') || digits.length === WHOLE_LENGTH;
  const [prefix = ''] = (isWhole && COUNTRY.exec(digits)) || [];
  return { prefix, phoneNumber: digits.slice(prefix.length) };
};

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
    return phoneNumbers.map(({ number }) => ({ id, name, ...splitNumber(number), thumbnailPath })).filter(({ phoneNumber }) => phoneNumber);
  });
};

/** All its digits. */
export const numberOf = ({ prefix, phoneNumber }: Pick<ParsedContact, 'prefix' | 'phoneNumber'>) => prefix + phoneNumber;

/**
 * Those with a number that the service answers about. Who is saved without the country's prefix has it from the service, and counts only
 * where nobody has the whole number.
 */
export const findContacts = (
  contacts: readonly ParsedContact[],
  { prefix = '', telephone = '' }: { prefix?: string; telephone?: string },
  hasMbWay?: boolean,
): MbWayContact[] => {
  const withNumber = (number: string) => contacts.filter((contact) => numberOf(contact) === number);
  const whole = withNumber(prefix + telephone);
  const complete = (contact: ParsedContact) =>
    contact.prefix ? { ...contact, hasMbWay } : { ...contact, prefix, phoneNumber: telephone, hasMbWay };
  return (whole.length > 0 ? whole : withNumber(telephone)).map(complete);
};
