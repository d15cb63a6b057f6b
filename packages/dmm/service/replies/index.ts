export * from './accounts.ts';
export * from './categories.ts';
export * from './cycles.ts';
export * from './dashboard.ts';
export * from './help.ts';
export * from './operations.ts';
export * from './payments.ts';
export * from './transactions.ts';
