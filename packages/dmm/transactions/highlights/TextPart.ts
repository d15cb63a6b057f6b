/** A piece of a text in which a search was made. */
export interface TextPart {
  text: string;
  /** It is what was searched for. */
  isMatch?: boolean;
  /** An amount's digits behind the comma. */
  isDecimal?: boolean;
}
