// What the module takes from this service.
import type { InferInput } from 'valibot';
import type * as replies from '../../../packages/nestra/service/replies/index.ts';

export type Reply<Name extends keyof typeof replies> = InferInput<(typeof replies)[Name]>;
export type * from '../../../packages/nestra/enums/ActivityType.ts';
export type * from '../../../packages/nestra/enums/DisclaimerType.ts';
export type * from '../../../packages/nestra/enums/EventType.ts';
export type * from '../../../packages/nestra/enums/PersonalDataValidationStatus.ts';
export type * from '../../../packages/nestra/enums/TransactionType.ts';
export type * from '../../../packages/nestra/enums/TransferOperation.ts';
export type * from '../../../packages/nestra/enums/VaultType.ts';
export type * from '../../../packages/nestra/service/requests.ts';
