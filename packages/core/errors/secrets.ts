const MOST_KEPT = 500;
const SHORTEST = 8;
let secrets: readonly string[] = [];

/** Tokens and session ids that no log and no console may quote. */
export const keepSecret = (...texts: (string | null | undefined)[]): void => {
  const given = texts.filter((text): text is string => typeof text === 'string' && text.length >= SHORTEST);
  if (given.some((text) => !secrets.includes(text))) secrets = [...new Set([...given, ...secrets])].slice(0, MOST_KEPT);
};

const BEARER = /(bearer\s+)[\w.~+/=-]+/gi;
/** The fields of a JSON text that tell people, their phones or accounts; a text within it has its quotes escaped. */
const PERSON = /((\\*")(?:\w+Name|\w*phone\w*|accountNumber|\w+Destination)\2\s*:\s*)(?:\2.*?(?<!\\)\2|\d+)/gi;
/** In groups of four or not. */
const IBAN = /(?<!\w)[A-Z]{2}\d{2}(?: ?[A-Z\d]{4}){2,7}(?: ?[A-Z\d]{1,3})?(?!\w)/g;
/** A number of this country, or one with its country's prefix. */
const PHONE = /(?<![\w.])(?:\+\d[\d -]{6,13}\d|(?:(?:00)?351[ -]?)?[29]\d{2}[ -]?\d{3}[ -]?\d{3})(?!\w)/g;
/** Of a card or an account, in groups or not; its last four digits stay. In a JSON text a line break before it ends in a letter. */
const LONG_NUMBER = /(?<=^|[^\w.]|\\[nrt])\d(?:[ -]?\d){9,19}(?=[ -]?\d{4}(?!\w))/g;

/** The text without what it quotes of the session, of a card or of whoever gets money. */
export const maskSecrets = (text: string): string =>
  secrets
    .reduce((masked, secret) => masked.replaceAll(secret, '***'), text)
    .replace(BEARER, '$1***')
    .replace(PERSON, '$1$2***$2')
    .replace(IBAN, '***')
    .replace(LONG_NUMBER, (digits) => digits.replace(/\d/g, '*'))
    .replace(PHONE, '***');
