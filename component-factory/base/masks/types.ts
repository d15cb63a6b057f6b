export type AmountMask = {
  mask: 'amount';
  /** Stands between groups of three digits; decimals always follow a comma. */
  thousandsSeparator?: ' ' | '\u00A0' | '.' | '';
  decimalScale?: number;
  /** Below zero a minus can be typed. */
  min?: number;
  max?: number;
  /** When the field is left, decimals that are all zero go. */
  normalizeZeros?: boolean;
  /** When the field is left, missing decimals are filled with zeros. */
  padFractionalZeros?: boolean;
};
/** A pattern of D, M and Y with anything between them. */
export type DateMask = { mask: 'date'; pattern: string };
export type LengthMask = { mask: 'length'; characters: number };
export type MaskDefinition = AmountMask | DateMask | LengthMask;

export type MaskValue = string | number | Date | null | undefined;

/** What an edit did, in the mask's own notation but for what the customer typed or pasted. */
export type Change = { before: string; removed: string; typed: string; after: string };

/** How a kind of field writes and reads its content, which it keeps in a notation of its own. */
export type Mask = {
  /** The content for a value that the app hands over or a text that it had been shown. */
  read: (value: MaskValue) => string;
  display: (content: string) => string;
  /** The content without its formatting. */
  unmasked: (content: string) => string;
  /** The content as a number or a date, where it makes one. */
  typed: (content: string) => string | number | Date | undefined;
  /** A piece of the shown text in the mask's notation. */
  strip: (shown: string) => string;
  /** The content after an edit, or nothing where it isn't allowed. */
  change: (content: string, change: Change) => string | undefined;
  /** The content once the field is left. */
  settle: (content: string) => string;
};
