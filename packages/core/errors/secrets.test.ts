import { keepSecret, maskSecrets } from './secrets.ts';

keepSecret('session-of-ana', undefined, '', 'PT');

test.each([
  ['card 4000123456789010 refused', 'card ************9010 refused'],
  ['{"pan":"4000 1234 5678 9010"}', '{"pan":"**** **** **** 9010"}'],
  [JSON.stringify({ message: 'refused:\n4000123456789010' }), String.raw`{"message":"refused:\n************9010"}`],
  ['authorization: Bearer eyJh.eyJz.x-Y_z= expired', 'authorization: Bearer *** expired'],
  ['no session "session-of-ana"', 'no session "***"'],
])('%s', (text, expected) => expect(maskSecrets(text)).toBe(expected));

test.each([
  'PT50000700010000000000153',
  '1735000000000',
  '2026-12-23 10:20:30.123',
  'a1b2c3d4-1234-4234-8234-12345678901f',
  'at index.bundle:1234567:12345678',
])('%s is no secret', (text) => expect(maskSecrets(text)).toBe(text));

test('the launch stays secret, however often the token is refreshed', () => {
  for (let refresh = 0; refresh < 100; refresh += 1) keepSecret(`fresh-token-${refresh}`);
  expect(maskSecrets('session-of-ana')).toBe('***');
});
