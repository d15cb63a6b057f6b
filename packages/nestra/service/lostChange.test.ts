import type * as LostChange from './lostChange.ts';

const mockTexts = new Map<string, string>();
let mockIsStored = true;
jest.mock('@vantor/core/bridges', () => ({
  NativeBridgePersistence: {
    load: async (key: string) => mockTexts.get(key) ?? '',
    save: async (key: string, text: string) => mockIsStored && Boolean(mockTexts.set(key, text)),
  },
}));

const startApplication = () => {
  jest.resetModules();
  return jest.requireActual<typeof LostChange>('./lostChange.ts');
};
beforeEach(() => {
  mockTexts.clear();
  mockIsStored = true;
});

const ofAna = { alias: 'ana', accountId: 1 };
const ofRui = { alias: 'rui', accountId: 2 };

test.each([true, false])('a change whose outcome becomes known leaves the others unknown; the host stores them: %s', async (isStored) => {
  mockIsStored = isStored;
  const { followChange, readLostChanges } = startApplication();
  const [first, second, third] = [followChange(ofAna), followChange(ofAna), followChange(ofRui)];
  await Promise.all([first.noteUnknown(), second.noteUnknown(), third.noteUnknown()]);
  await first.noteKnown();
  await expect(readLostChanges()).resolves.toMatchObject([ofAna, ofRui]);
  const next = startApplication();
  await expect(next.readLostChanges()).resolves.toMatchObject(isStored ? [ofAna, ofRui] : []);
  await Promise.all([second.noteKnown(), third.noteKnown()]);
  expect([...mockTexts.values()].join('')).toBe('');
});

test.each([
  ['of another version', { accountId: undefined }],
  ['from long ago', { at: 0 }],
])('one %s counts as not there', async (_, changes) => {
  await startApplication().followChange(ofAna).noteUnknown();
  for (const [key, text] of mockTexts) {
    const [stored] = JSON.parse(text) as object[];
    mockTexts.set(key, JSON.stringify([{ ...stored, ...changes }]));
  }
  const { readLostChanges } = startApplication();
  await expect(readLostChanges()).resolves.toEqual([]);
});
