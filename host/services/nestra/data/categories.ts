import type { Glyph } from '../../glyphs.ts';
import type { Words } from '../../words.ts';

interface Category {
  id: string;
  name: Words;
  glyph: Glyph;
  /** The colour of its picture, in degrees. */
  hue: number;
  suggestions: readonly Words[];
}

export const chosenCategories: readonly Category[] = [
  {
    id: '1',
    name: { pt: 'Viagens', en: 'Travel' },
    glyph: 'airplane',
    hue: 205,
    suggestions: [
      { pt: 'Férias de verão', en: 'Summer holidays' },
      { pt: 'Fim de semana fora', en: 'Weekend away' },
      { pt: 'Volta ao mundo', en: 'Around the world' },
    ],
  },
  {
    id: '2',
    name: { pt: 'Casa', en: 'Home' },
    glyph: 'home',
    hue: 24,
    suggestions: [
      { pt: 'Casa nova', en: 'New home' },
      { pt: 'Obras em casa', en: 'Home makeover' },
      { pt: 'Mobília', en: 'Furniture' },
    ],
  },
  {
    id: '3',
    name: { pt: 'Automóvel', en: 'Car' },
    glyph: 'car',
    hue: 350,
    suggestions: [
      { pt: 'Carro novo', en: 'New car' },
      { pt: 'Carta de condução', en: 'Driving licence' },
    ],
  },
  {
    id: '4',
    name: { pt: 'Educação', en: 'Education' },
    glyph: 'books',
    hue: 258,
    suggestions: [
      { pt: 'Universidade', en: 'University' },
      { pt: 'Curso', en: 'Course' },
    ],
  },
  {
    id: '5',
    name: { pt: 'Família', en: 'Family' },
    glyph: 'baby',
    hue: 322,
    suggestions: [
      { pt: 'Bebé a caminho', en: 'Baby on the way' },
      { pt: 'Casamento', en: 'Wedding' },
      { pt: 'Festa de anos', en: 'Birthday party' },
    ],
  },
  {
    id: '6',
    name: { pt: 'Tecnologia', en: 'Technology' },
    glyph: 'technology',
    hue: 186,
    suggestions: [
      { pt: 'Telemóvel', en: 'Phone' },
      { pt: 'Computador', en: 'Computer' },
    ],
  },
  {
    id: '7',
    name: { pt: 'Tempos livres', en: 'Free time' },
    glyph: 'bicycle',
    hue: 145,
    suggestions: [
      { pt: 'Bicicleta', en: 'Bicycle' },
      { pt: 'Festival', en: 'Festival' },
      { pt: 'Guitarra', en: 'Guitar' },
    ],
  },
];

/** The customer meets them, and can't choose them. */
export const givenCategories: readonly Category[] = [
  {
    id: 'DECIDE_LATER',
    name: { pt: 'Decido depois', en: 'Decide later' },
    glyph: 'gift',
    hue: 38,
    suggestions: [
      { pt: 'Um dia destes', en: 'One of these days' },
      { pt: 'Plano secreto', en: 'Secret plan' },
      { pt: 'Logo se vê', en: 'We’ll see' },
      { pt: 'Sonho por definir', en: 'Dream to be named' },
    ],
  },
  { id: 'MONEY_BOX', name: { pt: 'Mealheiro', en: 'Money box' }, glyph: 'savings', hue: 332, suggestions: [] },
  {
    id: 'EMERGENCY_FUND',
    name: { pt: 'Reserva de emergência', en: 'Emergency fund' },
    glyph: 'umbrella',
    hue: 222,
    suggestions: [],
  },
];
