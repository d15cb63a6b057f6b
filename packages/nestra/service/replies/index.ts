export * from './accounts.ts';
export * from './customer.ts';
export * from './events.ts';
export * from './transfers.ts';
export * from './vaults.ts';
