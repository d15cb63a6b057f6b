import type { Contact } from 'react-native-contacts';
import { isNamed } from '../../services/chatbot/plain.ts';

type Known = Pick<Contact, 'recordID' | 'givenName' | 'middleName' | 'familyName' | 'prefix' | 'phoneNumbers' | 'thumbnailPath'>;

const contact = (recordID: string, name: [given: string, middle: string, family: string], ...numbers: string[]): Known => {
  const [givenName, middleName, familyName] = name;
  const phoneNumbers = numbers.map((number, index) => ({ label: index === 0 ? 'mobile' : 'work', number }));
  return { recordID, givenName, middleName, familyName, prefix: '', phoneNumbers, thumbnailPath: '' };
};

/** Two of them share a first name, one has two numbers, one a title, and one no number at all. */
const contacts: readonly Known[] = [
  contact('1', ['Ana', '', 'Sousa'], '+351 912 345 678', '934 567 891'),
  contact('2', ['Ana', 'Rita', 'Mota'], '965 443 210'),
  { ...contact('3', ['Joana', '', 'Pires'], '+351 917 220 345'), prefix: 'Dra.' },
  contact('4', ['Rui', '', 'Figueira'], '+351 961 002 774'),
  contact('5', ['Pierre', '', 'Martin'], '+33 6 12 34 56 78'),
  contact('6', ['Oficina', '', 'Central']),
];

/** The phone's contacts in the browser, in place of react-native-contacts. */
export default {
  getContactsMatchingString: async (text: string): Promise<Known[]> =>
    contacts.filter(({ givenName, middleName, familyName }) => isNamed([givenName, middleName, familyName].join(' '), text)),
};
