/*
 * Holds the two brands' texts against each other and against their own translations, by flattening
 * each language's bundle into a map from path to text. The other tests check how a key is
 * resolved: brand over brand, language fallback, typed keys and placeholders.
 */
import { xor } from 'es-toolkit';
import type { i18n } from 'i18next';
import { i18nQX, i18nTVQ } from './index.ts';

const first = i18nTVQ.i18n;
const second = i18nQX.i18n;

/**
 * Paths start with a dot and array items go by index: { a: ['x'] } gives the path .a.0 with the
 * text x.
 */
const leaves = (node: unknown, path = ''): [string, string][] =>
  typeof node === 'string' ? [[path, node]] : Object.entries(node as object).flatMap(([key, value]) => leaves(value, `${path}.${key}`));
const textsOf = (instance: i18n, language: string) => new Map(leaves(instance.getResourceBundle(language, 'translation')));
/**
 * Blanks are removed, so {{ amount }} and {{amount}} are the same mark; a tag counts by its
 * opening part alone, without attributes or closing tag.
 */
const marksOf = (text = '') => (text.match(/\{\{.*?\}\}|<\w+/g) ?? []).map((mark) => mark.replaceAll(' ', ''));

// Both instances are shared by the whole file, and some tests change the language.
beforeEach(async () => {
  await Promise.all([first.changeLanguage('pt'), second.changeLanguage('pt')]);
});

test.each([
  { brand: 'first', instance: first, exceptions: [] },
  { brand: 'second', instance: second, exceptions: ['.nestra.manageGoal.emergencyFundTip.button'] },
])('the $brand brand has each text in both languages, with the same placeholders and tags', ({ instance, exceptions }) => {
  const portuguese = textsOf(instance, 'pt');
  const english = textsOf(instance, 'en');

  // Arrays compare in order, so the keys must also come in the same sequence.
  expect([...english.keys()]).toEqual([...portuguese.keys()]);
  const different = [...portuguese].filter(([key, text]) => xor(marksOf(text), marksOf(english.get(key))).length > 0);
  // The list must match exactly: an exception whose marks agree again has to leave it.
  expect(different.map(([key]) => key)).toEqual(exceptions);
});

test('the second brand shows its own texts and, where it has none, the first brand’s', () => {
  expect([first.t('nestra.nestra'), second.t('nestra.nestra')]).toEqual(['Nestra', 'Sprigo']);
  expect([first.t('DMM.suffixValue'), second.t('DMM.suffixValue')]).toEqual(['€', 'EUR']);
  expect(second.t('nestra.faqs.header')).toBe('Perguntas frequentes');
  expect(second.t('DMM.interstitial.arrayOfItems', { returnObjects: true })[2]?.title).toBe('Personalize o seu Tallora');
  expect([...textsOf(first, 'pt').values(), ...textsOf(first, 'en').values()].join('\n')).not.toMatch(/Sprigo|Tallora|Tamsi|ZevurOziz/);
  expect([...textsOf(second, 'pt').values(), ...textsOf(second, 'en').values()].join('\n')).not.toMatch(/Nestra|€/);
});

test('English speakers read English, but for the assistant', async () => {
  await first.changeLanguage('en');
  expect(first.t('shared.security.done')).toBe('Done');
  expect(first.t('DMM.tags.create')).toBe('Create tag');
  expect(first.t('chatbot.homePage.cancel')).toBe('Cancelar');
});

test('a language without texts reads Portuguese', async () => {
  await first.changeLanguage('fr');
  // The instance itself settles on pt, rather than keeping fr and only borrowing the texts.
  expect(first.language).toBe('pt');
  expect(first.t('shared.security.done')).toBe('Concluído');
});

// The type checker does the real check: if the key were accepted, the unused directive would be an
// error. At run time i18next returns an unknown key as it is.
test('a mistyped key doesn’t compile', () => {
  // @ts-expect-error the text is called done
  expect(first.t('shared.security.don')).toBe('shared.security.don');
});

test('values come into a text as they are, with or without blanks around the placeholder', () => {
  expect(first.t('DMM.tags.modals.deleteTagModal.title', { tagName: '<b> & "Zé"' })).toBe('Quer eliminar a tag <b> & "Zé"?');
  const key = 'DMM.dashboard.generalView.activity.widgets.performance.detail.disclaimer.above';
  expect(second.t(key, { amount: '12,50' })).toBe('Está 12,50 EUR acima da sua média de gastos neste período');
});
