import { services } from './index.ts';

const statusFor = async (alias: string, operation: string, data: object) => {
  const { status } = await services(`/api/rpc/${operation}`, JSON.stringify({ data: { ...data, zvlMetadata: { alias } } }));
  return status;
};

test('a failure wished for one customer is nobody else’s', async () => {
  const wish = { alias: 'ana', operation: 'GetAccounts', behaviour: 'failing' };
  const { body } = await services('/api/behaviour', JSON.stringify(wish));
  expect(body).toMatchObject({ behaviours: { GetAccounts: 'failing' } });

  expect(await statusFor('ana', 'GetAccounts', { cis: 1 })).toBe(500);
  expect(await statusFor('rui', 'GetAccounts', { cis: 1 })).toBe(200);
  await services('/api/behaviour', JSON.stringify({ ...wish, behaviour: 'normal' }));
  expect(await statusFor('ana', 'GetAccounts', { cis: 1 })).toBe(200);
});

test('a customer’s log can fail too: it names them inside its entries', async () => {
  await services('/api/behaviour', JSON.stringify({ alias: 'ana', operation: '*', behaviour: 'failing' }));
  const write = async (alias: string) => {
    const logs = [{ moreInfos: [{ message: JSON.stringify({ user: { alias } }) }] }];
    return (await services('/api/rpc/WriteApplicationalLogging', JSON.stringify({ data: { channel: 'c', logs } }))).status;
  };
  expect([await write('ana'), await write('rui')]).toEqual([500, 200]);
});
