const MOST_KEPT = 500;
const SHORTEST = 8;
let secrets: readonly string[] = [];

/** Tokens and session ids that no log and no console may quote. */
export const keepSecret = (...texts: (string | null | undefined)[]): void => {
  const given = texts.filter((text): text is string => typeof text === 'string' && text.length >= SHORTEST);
  if (given.some((text) => !secrets.includes(text))) secrets = [...new Set([...given, ...secrets])].slice(0, MOST_KEPT);
};

const BEARER = /(bearer\s+)[\w.~+/=-]+/gi;
/** A card's number, in groups or not; its last four digits stay. In a JSON text a line break before it ends in a letter. */
const LONG_NUMBER = /(?<=^|[^\w.]|\\[nrt])\d(?:[ -]?\d){9,14}(?=[ -]?\d{4}(?!\w))/g;

/** The text without what it quotes of the session or of a card. */
export const maskSecrets = (text: string): string =>
  secrets
    .reduce((masked, secret) => masked.replaceAll(secret, '***'), text)
    .replace(BEARER, '$1***')
    .replace(LONG_NUMBER, (digits) => digits.replace(/\d/g, '*'));
