import type { CategoryGroup } from '../contracts.ts';
import type { Glyph } from '../../glyphs.ts';

/** The icons offered for categories of the customer's own, a row of blocks each. */
export const iconGroups: readonly (readonly Glyph[])[] = [
  ['dog', 'baby', 'gift', 'flower', 'car', 'hammer', 'umbrella', 'briefcase'],
  ['waves', 'bicycle', 'barbell', 'tent', 'airplane', 'camera', 'guitar', 'balloon'],
  ['books', 'wine', 'trophy', 'handshake', 'chart', 'diamond', 'earnings', 'savings'],
];

export interface CustomCategory {
  id: string;
  name: string;
  iconId: Glyph;
  categoryGroup: CategoryGroup;
}

export const SURF = 'own-surf';
export const TUTORING = 'own-explicacoes';

export const firstCustomCategories: readonly CustomCategory[] = [
  { id: SURF, name: 'Surf', iconId: 'waves', categoryGroup: 'Expenses' },
  { id: TUTORING, name: 'Explicações', iconId: 'books', categoryGroup: 'Income' },
];

export const manyCustomCategories: readonly CustomCategory[] = [
  ...firstCustomCategories,
  { id: 'own-rex', name: 'Rex', iconId: 'dog', categoryGroup: 'Expenses' },
  { id: 'own-leonor', name: 'Leonor', iconId: 'baby', categoryGroup: 'Expenses' },
  { id: 'own-guitarra', name: 'Aulas de guitarra', iconId: 'guitar', categoryGroup: 'Expenses' },
  { id: 'own-quinta', name: 'Quinta dos avós', iconId: 'flower', categoryGroup: 'Expenses' },
  { id: 'own-jantares', name: 'Jantares de equipa', iconId: 'wine', categoryGroup: 'Expenses' },
  { id: 'own-fotografia', name: 'Fotografia', iconId: 'camera', categoryGroup: 'Income' },
  { id: 'own-colecao', name: 'Coleção de selos', iconId: 'diamond', categoryGroup: 'InvestmentsAndSavings' },
  { id: 'own-viagem', name: 'Viagem aos Açores', iconId: 'airplane', categoryGroup: 'InvestmentsAndSavings' },
];
