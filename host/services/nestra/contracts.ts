// What the module takes from this service.
import type { InferInput } from 'valibot';
import type * as replies from '@vantor/nestra/service/replies/index.ts';

export type Reply<Name extends keyof typeof replies> = InferInput<(typeof replies)[Name]>;
export type * from '@vantor/nestra/enums/ActivityType.ts';
export type * from '@vantor/nestra/enums/DisclaimerType.ts';
export type * from '@vantor/nestra/enums/EventType.ts';
export type * from '@vantor/nestra/enums/PersonalDataValidationStatus.ts';
export type * from '@vantor/nestra/enums/TransactionType.ts';
export type * from '@vantor/nestra/enums/TransferOperation.ts';
export type * from '@vantor/nestra/enums/VaultType.ts';
export type * from '@vantor/nestra/service/requests.ts';
