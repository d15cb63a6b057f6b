import { formatPhoneNumberBaseOnPrefix, normalizeTextToSearch } from './index.ts';

test.each([
  ['351', '912345678', '+351 912 345 678'],
  ['351', '91234', '+351 912 34'],
  ['351', '', '+351 '],
  ['44', '912345678', '+44 912345678'],
])('%s and %s make %s', (prefix, number, written) => {
  expect(formatPhoneNumberBaseOnPrefix(prefix, number)).toBe(written);
});

test('a search finds texts without their accents', () => {
  expect(normalizeTextToSearch('  Educação e ÓCIO ')).toBe('educacao e ocio');
});
