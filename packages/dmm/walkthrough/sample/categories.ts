/*
 * Holds the categories that the sample customer's money is sorted into, with names in both
 * languages and icons as data URIs. createCategoryDefinitions turns the two tables into the reply
 * that the dashboard's answer carries, while getCategoryName gives cycles and transactions the
 * same names for the same ids. An id used in the sample's rows needs an entry here to be named.
 */
import bus from '@phosphor-icons/core/assets/light/bus-light.svg';
import chart from '@phosphor-icons/core/assets/light/chart-bar-light.svg';
import cart from '@phosphor-icons/core/assets/light/shopping-cart-light.svg';
import drop from '@phosphor-icons/core/assets/light/drop-light.svg';
import euro from '@phosphor-icons/core/assets/light/currency-eur-light.svg';
import fork from '@phosphor-icons/core/assets/light/fork-knife-light.svg';
import heart from '@phosphor-icons/core/assets/light/heart-light.svg';
import house from '@phosphor-icons/core/assets/light/house-light.svg';
import key from '@phosphor-icons/core/assets/light/key-light.svg';
import paw from '@phosphor-icons/core/assets/light/paw-print-light.svg';
import phone from '@phosphor-icons/core/assets/light/device-mobile-light.svg';
import piggyBank from '@phosphor-icons/core/assets/light/piggy-bank-light.svg';
import scissors from '@phosphor-icons/core/assets/light/scissors-light.svg';
import shapes from '@phosphor-icons/core/assets/light/shapes-light.svg';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { CategoryDefinitionsReply } from '#state/categories/types.ts';
import type { Language } from './Language.ts';

/**
 * The glyph goes straight into the `d` attribute, so the SVG imports have to yield bare path data
 * that fits a 24 by 24 box, not a file address or a component. btoa throws on characters beyond
 * Latin-1, which path data doesn't contain.
 */
const toPicture = (glyph: string) =>
  `data:image/svg+xml;base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${glyph}"/></svg>`)}`;

/**
 * Read by position: getCategoryName takes the names from index 2, so a new member belongs at the
 * end.
 */
type Category = readonly [design: CategoryDesign, glyph: string, name: Readonly<Record<Language, string>>];

/** Some of the bank's categories, by their ids. */
const CANONICAL: Readonly<Record<string, Category>> = {
  1: [CategoryDesign.LoansRents, key, { pt: 'Empréstimos e Rendas', en: 'Loans and Rent' }],
  2: [CategoryDesign.Telecom, phone, { pt: 'Telecomunicações', en: 'Telecom' }],
  3: [CategoryDesign.Utilities, drop, { pt: 'Água, Luz e Gás', en: 'Water, Power and Gas' }],
  4: [CategoryDesign.Home, house, { pt: 'Casa', en: 'Home' }],
  6: [CategoryDesign.Pet, paw, { pt: 'Animais de estimação', en: 'Pets' }],
  8: [CategoryDesign.Transport, bus, { pt: 'Carro e Transportes', en: 'Car and Transport' }],
  9: [CategoryDesign.Alimentation, cart, { pt: 'Supermercado', en: 'Supermarket' }],
  10: [CategoryDesign.Restaurant, fork, { pt: 'Restaurantes', en: 'Restaurants' }],
  18: [CategoryDesign.HealthCare, heart, { pt: 'Saúde', en: 'Health' }],
  19: [CategoryDesign.Hairdresser, scissors, { pt: 'Cabeleireiro e Barbeiro', en: 'Hairdresser and Barber' }],
  21: [CategoryDesign.Income, euro, { pt: 'Ordenado', en: 'Salary' }],
  22: [CategoryDesign.OtherIncome, chart, { pt: 'Outros Rendimentos', en: 'Other Income' }],
  23: [CategoryDesign.Savings, piggyBank, { pt: 'Poupanças e Investimentos', en: 'Savings and Investments' }],
  25: [CategoryDesign.Several, shapes, { pt: 'Diversos', en: 'Other Expenses' }],
};

/**
 * The customer's own categories. Their ids also appear as rows of the October figures in
 * cycles.ts, so a changed id has to be changed there as well.
 */
const OWN = [
  { id: '8902_TVQPT_categ_233', name: { pt: 'Entrada', en: 'Deposit' }, categoryGroup: CategoryGroup.Income, glyph: euro },
  { id: '8902_TVQPT_categ_214', name: { pt: 'Equipamento', en: 'Equipment' }, categoryGroup: CategoryGroup.Expenses, glyph: shapes },
];

/**
 * Looks among the bank's categories first, then among the customer's own: '9' in English gives
 * 'Supermarket', and '8902_TVQPT_categ_214' in Portuguese gives 'Equipamento'. An id in neither
 * table, such as '5', gets an empty name instead of an error.
 */
export const getCategoryName = (id: string, language: Language): string =>
  CANONICAL[id]?.[2][language] ?? OWN.find((category) => category.id === id)?.name[language] ?? '';

/**
 * Object.entries lists whole-number keys in ascending order, so the definitions come out as 1, 2,
 * 3, 4, 6 and so on, however CANONICAL is written. The customer's own categories form a separate
 * list, with a group in place of a design and their id doubling as iconId.
 */
export const createCategoryDefinitions = (language: Language): CategoryDefinitionsReply => ({
  categoryDefinitions: Object.entries(CANONICAL).map(([id, [categoryDesign, glyph, name]]) => ({
    id,
    name: name[language],
    categoryDesign,
    fullPathIcon: toPicture(glyph),
  })),
  personalizedCategories: OWN.map(({ id, name, categoryGroup, glyph }) => ({
    id,
    name: name[language],
    categoryGroup,
    iconId: id,
    iconBase64: toPicture(glyph),
  })),
  hasUsedPersonalizedCategories: true,
});
