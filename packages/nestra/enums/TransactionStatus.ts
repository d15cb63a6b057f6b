/** How an operation ended that moves money or changes a rule. */
export const TransactionStatus = {
  OK: 'OK',
  PROCESSING: 'PROCESSING',
  ERROR: 'ERROR',
  CODEAUTHEXPIRE: 'CODEAUTHEXPIRE',
  CODEAUTHINVALID: 'CODEAUTHINVALID',
  INVALIDCREDENTIALNORETRY: 'INVALIDCREDENTIALNORETRY',
  TOSTOREANDFOWARDFORM: 'TOSTOREANDFOWARDFORM',
  NOTRANSACTION: 'NOTRANSACTION',
  GENERALERROR: 'GENERALERROR',
} as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];
