/** Phrases and how the second brand says them, the longer ones first. */
const PHRASES = [
  ['Nestra', 'Sprigo'],
  ['Reserva de emergência', 'Fundo de emergência'],
  ['Reserva definida', 'Fundo definido'],
  ['Reserva alterada', 'Fundo alterado'],
  ['uma reserva', 'um fundo'],
  ['pela reserva', 'pelo fundo'],
  ['na reserva', 'no fundo'],
  ['a reserva', 'o fundo'],
  ['€', 'EUR'],
] as const;

export const inSecondBrand = (text: string): string => PHRASES.reduce((said, [phrase, own]) => said.replaceAll(phrase, own), text);
