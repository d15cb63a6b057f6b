import Contacts from 'react-native-contacts';
import { findContact, getParsedContactsMbway } from './contacts.ts';
import { contactItem, getInitials, orderByName, removeDuplicated } from './listItems.ts';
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
  ['+33 6 12 34 56 78', { prefix: '', phoneNumber: '33612345678' }],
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

test('a number is that of the contact who has it whole', () => {
  const contacts = [contact('here', '912345678'), contact('abroad', '34912345678'), contact('home', '934567891', '351')];
  const nameOf = (prefix: string, telephone: string) => findContact(contacts, prefix, telephone)?.name;
  expect([nameOf('34', '912345678'), nameOf('351', '912345678'), nameOf('351', '934567891'), nameOf('34', '934567891')]).toEqual([
    'abroad',
    'here',
    'home',
    undefined,
  ]);
});

test('the list has everybody once, by name, and a favourite as one', () => {
  const item = (name: string, number: string, type: string) => ({ ...contactItem(contact(name, number)), type });
  const items = [item('rui', '1', 'a'), item('Rui', '1', 'a'), item('Ana', '1', 'b'), item('Rui', '1', 'Favourite'), item('Rui', '1', 'c')];
  const list = items.reduce(removeDuplicated, []).toSorted(orderByName);
  expect(list.map(({ accountName, type }) => `${accountName} ${type}`)).toEqual(['Ana b', 'Rui Favourite', 'rui a']);
  expect(['Ana Rita Mota', 'Ana', ''].map(getInitials)).toEqual(['AM', 'AA', '?']);
});
