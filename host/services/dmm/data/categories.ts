import type { CategoryDesign } from '../contracts.ts';
import type { Words } from '../../words.ts';

type Definition = readonly [design: CategoryDesign, name: Words];

/** The bank's own categories; each one's id is its place in the list, from 1. */
export const canonicalCategories: readonly Definition[] = [
  ['loans', { pt: 'Créditos e rendas', en: 'Loans and rent' }],
  ['telecom', { pt: 'Telecomunicações', en: 'Telecom' }],
  ['utilities', { pt: 'Água, luz e gás', en: 'Water, power and gas' }],
  ['home', { pt: 'Casa', en: 'Home' }],
  ['insurance', { pt: 'Seguros', en: 'Insurance' }],
  ['pet', { pt: 'Animais de estimação', en: 'Pets' }],
  ['fuel', { pt: 'Combustível', en: 'Fuel' }],
  ['transport', { pt: 'Transportes', en: 'Transport' }],
  ['supermarket', { pt: 'Supermercado', en: 'Supermarket' }],
  ['restaurants', { pt: 'Restaurantes', en: 'Restaurants' }],
  ['coffee', { pt: 'Cafés e pastelarias', en: 'Cafés and pastry shops' }],
  ['clothing', { pt: 'Roupa e calçado', en: 'Clothes and shoes' }],
  ['shopping', { pt: 'Compras', en: 'Shopping' }],
  ['technology', { pt: 'Tecnologia', en: 'Technology' }],
  ['subscription', { pt: 'Subscrições', en: 'Subscriptions' }],
  ['hobbies', { pt: 'Passatempos', en: 'Hobbies' }],
  ['leisure', { pt: 'Lazer', en: 'Leisure' }],
  ['healthCare', { pt: 'Saúde', en: 'Health' }],
  ['hairdresser', { pt: 'Cabeleireiro e barbeiro', en: 'Hairdresser and barber' }],
  ['education', { pt: 'Educação', en: 'Education' }],
  ['income', { pt: 'Ordenado', en: 'Salary' }],
  ['earnings', { pt: 'Outras entradas', en: 'Other income' }],
  ['savings', { pt: 'Poupança e investimento', en: 'Savings and investments' }],
  ['fee', { pt: 'Impostos e comissões', en: 'Taxes and fees' }],
  ['several', { pt: 'Diversos', en: 'Other expenses' }],
  ['widthDraw', { pt: 'Levantamentos', en: 'Withdrawals' }],
  ['unknown', { pt: 'Sem categoria', en: 'Uncategorised' }],
];

export const SALARY = '21';
export const OTHER_INCOME = '22';
export const SAVINGS = '23';
export const SEVERAL = '25';
export const WITHDRAWALS = '26';
export const UNCATEGORISED = '27';
