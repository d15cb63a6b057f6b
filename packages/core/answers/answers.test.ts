import * as v from 'valibot';
import { ErrorHub } from '#errors/ErrorHub.ts';
import { Logger } from '#logging/Logger.ts';
import { given } from '#utilities/given.ts';
import {
  amount,
  createOperations,
  date,
  id,
  known,
  knownBy,
  listOf,
  listOfKnown,
  record,
  ServiceClient,
  tellLosses,
  variantBy,
} from './index.ts';

const mockRequest = jest.fn();
jest.mock('#api/ApiClientBase.ts', () => ({
  ApiClientBase: class {
    handleError = () => false;
    requestWrapper = (options: object) => mockRequest(options);
  },
}));
jest.mock('#bridges/NativeBridgeSession.ts', () => ({}));
jest.mock('#logging/Logger.ts', () => ({ Logger: { logError: jest.fn() } }));
jest.mock('#errors/ErrorHub.ts', () => ({ ErrorHub: { postError: jest.fn() } }));

const Colour = { Red: 'red', Blue: 'blue' } as const;
const item = record({
  id,
  name: v.string(),
  colour: known(Colour),
  colours: v.optional(listOfKnown(Colour)),
  parent: v.optional(record({ id })),
});
const operation = createOperations({ endpoint: 'https://service', accept: 'v1', subscriptionKey: 'key' });

class Service extends ServiceClient {
  getItems = (skipError = false) =>
    this.call({ operation: operation('GetItems', record({ items: listOf(item) })), payload: {}, skipError });
}
const read = (...items: unknown[]) => {
  mockRequest.mockResolvedValue({ items });
  return new Service().getItems();
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
});

test.each([
  ['a number for an id', { id: 7, name: 'a', parent: { id: 8 } }, { id: '7', name: 'a', parent: { id: '8' } }],
  ['null for no value', { id: '7', name: 'a', parent: null, colours: null }, { id: '7', name: 'a' }],
  [
    'values of a later version',
    { id: '7', name: 'a', colour: 'green', colours: ['green', 'red'] },
    { id: '7', name: 'a', colours: ['red'] },
  ],
  ['fields that nobody reads', { id: '7', name: 'a', more: 1 }, { id: '7', name: 'a', more: 1 }],
])('an answer can have %s', async (_, given, expected) => {
  await expect(read(given)).resolves.toEqual({ items: [expected] });
  expect(Logger.logError).not.toHaveBeenCalled();
});

test('null stands for an empty list', async () => {
  mockRequest.mockResolvedValue({ items: null });
  await expect(new Service().getItems()).resolves.toEqual({ items: [] });
});

test('what needs no change is handed on without a copy', async () => {
  const given = { id: '7', name: 'a', colours: undefined, parent: { id: '8' } };
  expect((await read(given)).items[0]).toBe(given);
});

test('bad items are left out and told, without what they hold', async () => {
  const good = { id: '1', name: 'a' };
  await expect(read(good, { id: '2' }, 'secret', { id: 'secret', name: 3 }, good)).resolves.toEqual({ items: [good, good] });
  expect(Logger.logError).toHaveBeenCalledTimes(1);
  expect(Logger.logError).toHaveBeenCalledWith('ServiceClient', expect.any(String), {
    name: '/api/rpc/GetItems',
    message: '"items.1.name" is no string, "items.2" is no Object, "items.3.name" is no string',
  });
});

test.each([
  [12.5, 12.5],
  [undefined, undefined],
  [null, undefined],
  ['1.250,00', Number.NaN],
  [{}, Number.NaN],
])('money that comes as %j', (given, expected) => {
  expect(v.safeParse(record({ sum: v.optional(amount) }), { sum: given })).toMatchObject({ typed: true, output: { sum: expected } });
});

test('money that is missing where it may not be isn’t known; a side field keeps the parts that can be read', () => {
  const goal = given(record({ sum: amount, name: given(v.string(), 'Goal') }));
  expect(v.safeParse(record({ goal }), { goal: { name: 7 } }).output).toEqual({ goal: { sum: Number.NaN, name: 'Goal' } });
  expect(v.safeParse(record({ goal }), { goal: 7 }).output).toEqual({});
});

test.each([
  ['2028-02-29', true],
  ['2026-12-31T23:59:59+01:00', true],
  ['2026-12-14T00:00:00.0000000Z', true],
  ['2026-12-14T99:99:99', false],
  ['2026-12-14 10h30', false],
  ['2026-02-31', false],
  ['2026-13-05', false],
  ['31-12-2026', false],
  ['12/31/2026', false],
  ['2026', false],
])('%s is a date: %s', (text, expected) => {
  expect(v.is(date, text)).toBe(expected);
});

test('a record can tell that its list has lost items', () => {
  const names = tellLosses(record({ names: listOf(v.string()), isWhole: v.boolean() }), 'names', { isWhole: false });
  expect(v.safeParse(names, { names: ['a'], isWhole: true }).output).toEqual({ names: ['a'], isWhole: true });
  expect(v.safeParse(names, { names: ['a', 7], isWhole: true }).output).toEqual({ names: ['a'], isWhole: false });
});

test('the form of a record can follow from one of its fields', () => {
  const value = variantBy('type', { Amount: { value: v.number() }, Text: { value: v.string() } });
  const values = listOf(value, knownBy('type', { Amount: 'Amount', Text: 'Text' }));
  const [amount, text, wrong, later] = [
    { type: 'Amount', value: 1 },
    { type: 'Text', value: 'a' },
    { type: 'Text', value: 1 },
    { type: 'Video' },
  ];
  expect(v.safeParse(values, [amount, later, text])).toMatchObject({ success: true, output: [amount, text] });
  expect(v.safeParse(values, [amount, wrong])).toMatchObject({ success: false, typed: true, output: [amount] });
  expect(v.is(value, later)).toBe(false);
});

test.each([undefined, [], {}, { items: {} }])('an answer of another form fails as the call does: %j', async (answer) => {
  mockRequest.mockResolvedValue(answer);
  await expect(new Service().getItems(true)).rejects.toThrow(TypeError);
  expect(Logger.logError).toHaveBeenCalledTimes(1);
  expect(ErrorHub.postError).not.toHaveBeenCalled();
  await expect(new Service().getItems()).rejects.toThrow('is no');
  expect(ErrorHub.postError).toHaveBeenCalledWith('fatal', expect.objectContaining({ name: '/api/rpc/GetItems' }), expect.any(TypeError));
});
