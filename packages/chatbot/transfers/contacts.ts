import { getPermission } from '@vantor/core/phone';
import { uniqWith } from 'es-toolkit';
import Contacts from 'react-native-contacts';
import { check } from 'react-native-permissions';
import type { MbWayContact, ParsedContact } from './receivers.ts';

/** The country's code, at the start of a whole number: none of them begins another. */
const COUNTRY = /^(?:1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;
/** Of a whole number that is saved without a + or 00 before it. */
const WHOLE_LENGTH = 12;

/** What is dialled once somebody has answered. */
const EXTENSION = /[,;].*/;

type Numbered = Pick<ParsedContact, 'prefix' | 'phoneNumber'>;

const splitNumber = (number: string): Numbered => {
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

/** The country's own. */
export const HOME = '351';
/** Whether it is one number, saved with its country's prefix or without. */
export const isSameNumber = (one: Numbered, other: Numbered): boolean =>
  one.phoneNumber === other.phoneNumber && (one.prefix || HOME) === (other.prefix || HOME);

const WITHOUT_NUMBER: Numbered = { prefix: '', phoneNumber: '' };

/**
 * The phone numbers of the contacts that match a name; an empty one where a contact has none. Without a name there are none: the others are
 * nobody's business.
 */
export const getParsedContactsMbway = async (text = ''): Promise<ParsedContact[]> => {
  if (!text.trim()) return [];
  const contacts = await Contacts.getContactsMatchingString(text);
  const people = contacts.flatMap(({ recordID: id, givenName, middleName, familyName, company, phoneNumbers, thumbnailPath }) => {
    const name = [givenName, middleName, familyName].join(' ').replaceAll(/\s+/g, ' ').trim() || (company ?? '');
    const numbers = phoneNumbers.map(({ number }) => splitNumber(number)).filter(({ phoneNumber }) => phoneNumber);
    const all = numbers.length > 0 ? numbers : [WITHOUT_NUMBER];
    return all.map(({ prefix, phoneNumber }) => ({ id, name, prefix, phoneNumber, thumbnailPath }));
  });
  return uniqWith(people, (one, other) => one.name === other.name && isSameNumber(one, other));
};

/** All its digits. */
export const numberOf = ({ prefix, phoneNumber }: Numbered) => prefix + phoneNumber;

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
