import Contacts from 'react-native-contacts';
import { findContacts, getParsedContactsMbway } from './contacts.ts';
import { beneficiaryItem, contactItem, getInitials, orderByName, removeDuplicated, shownNumber } from './listItems.ts';
import type { ParsedContact } from './receivers.ts';

jest.mock('react-native-contacts', () => ({ __esModule: true, default: { getContactsMatchingString: jest.fn() } }));
const find = jest.mocked(Contacts.getContactsMatchingString);

const read = async (...numbers: string[]) => {
  const names = { givenName: 'Ana', middleName: '', familyName: ' Sousa ' };
  const phoneNumbers = numbers.map((number) => ({ number }));
  find.mockResolvedValue([{ recordID: '1', ...names, prefix: 'Dra.', phoneNumbers, thumbnailPath: '' }] as never);
  return getParsedContactsMbway('Ana');
};

test.each([
  ['+351 912 345 678', { prefix: '351', phoneNumber: '912345678' }],
  ['912-345-678', { prefix: '', phoneNumber: '912345678' }],
  ['351912345678', { prefix: '351', phoneNumber: '912345678' }],
  ['912345678,,123', { prefix: '', phoneNumber: '912345678' }],
  ['00351 936 000 777', { prefix: '351', phoneNumber: '936000777' }],
  ['+33 6 12 34 56 78', { prefix: '33', phoneNumber: '612345678' }],
  ['+44 (0)7911 123456', { prefix: '44', phoneNumber: '7911123456' }],
  ['+1 415 555 0100', { prefix: '1', phoneNumber: '4155550100' }],
])('a contact’s number is read from %s', async (number, parsed) => {
  expect(await read(number, 'none')).toEqual([{ id: '1', name: 'Ana Sousa', thumbnailPath: '', ...parsed }]);
});

test('a company has no other name', async () => {
  const names = { givenName: '', middleName: null, familyName: null, company: 'Oficina Central' };
  find.mockResolvedValue([{ recordID: '1', ...names, phoneNumbers: [{ number: '1' }] }] as never);
  expect(await getParsedContactsMbway('Oficina')).toMatchObject([{ name: 'Oficina Central' }]);
});

test('without a name nobody’s contacts are read', async () => {
  find.mockClear();
  expect([await getParsedContactsMbway(), await getParsedContactsMbway(' ')]).toEqual([[], []]);
  expect(find).not.toHaveBeenCalled();
});

const contact = (name: string, phoneNumber: string, prefix = ''): ParsedContact => ({
  id: name,
  name,
  prefix,
  phoneNumber,
  thumbnailPath: '',
});

test('a number is that of the contacts who have it whole', () => {
  const contacts = [
    contact('here', '912345678'),
    contact('abroad', '912345678', '34'),
    contact('home', '934567891', '351'),
    contact('family', '934567891', '351'),
  ];
  const namesOf = (prefix: string, telephone: string) => findContacts(contacts, { prefix, telephone }).map(({ name }) => name);
  expect(namesOf('34', '912345678')).toEqual(['abroad']);
  expect(namesOf('351', '934567891')).toEqual(['home', 'family']);
  expect(namesOf('34', '934567891')).toEqual([]);
  expect(findContacts(contacts, { prefix: '351', telephone: '912345678' })).toMatchObject([{ name: 'here', prefix: '351' }]);
  // A service that doesn't know the country's code leaves the contact's own.
  expect(findContacts(contacts, { telephone: '34912345678' })).toMatchObject([{ name: 'abroad', prefix: '34', phoneNumber: '912345678' }]);
});

test('the list has everybody once, by name, and a favourite as one', () => {
  const item = (name: string, number: string, type: string) => ({ ...contactItem(contact(name, number)), type });
  const items = [item('rui', '1', 'a'), item('Rui', '1', 'a'), item('Ana', '1', 'b'), item('Rui', '1', 'Favourite'), item('Rui', '1', 'c')];
  const list = items.reduce(removeDuplicated, []).toSorted(orderByName);
  expect(list.map(({ accountName, type }) => `${accountName} ${type}`)).toEqual(['Ana b', 'Rui Favourite', 'rui a']);
  expect(['Ana Rita Mota', 'Ana', ''].map(getInitials)).toEqual(['AM', 'AA', '?']);
});

test('a contact has a phone’s number, a beneficiary an account’s', () => {
  const beneficiary = { autoCompleteId: '1', accountNumber: '045120873310', autoCompleteType: 'Favourite' };
  const contacts = [contact('Ana', '912345678', '351'), contact('Ana', '213456789')];
  const items = [...contacts.map((one) => contactItem(one)), beneficiaryItem(beneficiary)];
  const shown = items.map((item) => shownNumber(item, ((key: string) => key) as never));
  expect(shown).toEqual(['+351 912 345 678', '+351 213 456 789', '0451 2087 3310']);
});
