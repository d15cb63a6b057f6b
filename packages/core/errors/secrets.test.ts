import { keepSecret, maskSecrets } from './secrets.ts';

keepSecret('session-of-ana', undefined, '', 'PT');

test.each([
  ['card 4000123456789010 refused', 'card ************9010 refused'],
  ['{"pan":"4000 1234 5678 9010"}', '{"pan":"**** **** **** 9010"}'],
  [JSON.stringify({ message: 'refused:\n4000123456789010' }), String.raw`{"message":"refused:\n************9010"}`],
  ['authorization: Bearer eyJh.eyJz.x-Y_z= expired', 'authorization: Bearer *** expired'],
  ['no session "session-of-ana"', 'no session "***"'],
  ['to PT50000700010000000000153.', 'to ***.'],
  ['{"to":"PT50 0007 0001 0000 0000 0015 3"}', '{"to":"***"}'],
  ['to 0007 0001 0000 0000 0015 3', 'to **** **** **** **** 0015 3'],
  ['call 912345678, 912 345 678 or +351 912 345 678', 'call ***, *** or ***'],
  ['{"contactName":"Ana \\"Nini\\" Sá","phoneNumber":700123,"id":7}', '{"contactName":"***","phoneNumber":"***","id":7}'],
  [JSON.stringify({ payload: '{"accountNumber":"045120990127","id":7}' }), JSON.stringify({ payload: '{"accountNumber":"***","id":7}' })],
])('%s', (text, expected) => expect(maskSecrets(text)).toBe(expected));

test.each([
  '1735000000000',
  'transaction 4, 1.234,50 EUR',
  'ServiceError at https://host/api/rpc/GetUserData',
  '2026-12-23 10:20:30.123',
  'a1b2c3d4-1234-4234-8234-12345678901f',
  'at index.bundle:1234567:12345678',
])('%s is no secret', (text) => expect(maskSecrets(text)).toBe(text));

test('the launch stays secret, however often the token is refreshed', () => {
  for (let refresh = 0; refresh < 100; refresh += 1) keepSecret(`fresh-token-${refresh}`);
  expect(maskSecrets('session-of-ana')).toBe('***');
});
