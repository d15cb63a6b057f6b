// The service's ids of the bank's own categories.
export const LOANS_ID = '1';
export const TELECOM_ID = '2';
export const UTILITIES_ID = '3';
export const SUPERMARKET_ID = '9';
export const RESTAURANTS_ID = '10';
export const CAFES_AND_PASTRY_SHOPS_ID = '11';
export const HEALTHCARE_ID = '18';
export const HAIRDRESSER_AND_BARBER_ID = '19';
export const INVESTMENT_AND_SAVINGS_ID = '23';
export const WITHDRAWALS_ID = '26';
/** Of the transactions that have no category. */
export const UN_CATEGORIZED_ID = '27';

export const INCOME_ID: readonly string[] = ['21', '22'];
export const NON_EXPENSES_CATEGORIES: readonly string[] = [...INCOME_ID, INVESTMENT_AND_SAVINGS_ID];
export const NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED: readonly string[] = [...NON_EXPENSES_CATEGORIES, UN_CATEGORIZED_ID];

/** Of the slice that gathers a chart's small categories; no category has it. */
export const OTHERS_ID = 'others';
