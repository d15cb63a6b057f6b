const PORTUGAL = '351';

/** A phone number behind its country's prefix; a Portuguese one in groups of three. */
export const formatPhoneNumberBaseOnPrefix = (prefix: string, number: string): string => {
  const grouped = prefix === PORTUGAL ? number.replaceAll(/.{3}(?=.)/g, '$& ') : number;
  return `+${prefix} ${grouped}`;
};
