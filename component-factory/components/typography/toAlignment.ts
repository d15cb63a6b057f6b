type PhoneAlignment = 'auto' | 'left' | 'center' | 'right' | 'justify';

const ALIGNMENTS = {
  left: 'left',
  center: 'center',
  right: 'right',
  justify: 'justify',
  start: 'left',
  end: 'right',
  'match-parent': 'auto',
  '-moz-initial': 'auto',
  'revert-layer': 'auto',
  inherit: 'auto',
  initial: 'auto',
  revert: 'auto',
  unset: 'auto',
} as const satisfies Record<string, PhoneAlignment>;
export type TypographyAlignment = keyof typeof ALIGNMENTS;

const isKnown = (alignment: string): alignment is TypographyAlignment => Object.hasOwn(ALIGNMENTS, alignment);

/** A style sheet's alignment as a phone knows it; nothing for an unknown one. */
export const toAlignment = (alignment: string): PhoneAlignment | undefined => (isKnown(alignment) ? ALIGNMENTS[alignment] : undefined);
