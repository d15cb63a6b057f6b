import { AuthErrorType } from '@vantor/business-kit/credentials';

/** Failures of an operation or of its authentication, after which the flow goes on. */
export const AuthErrors = { ...AuthErrorType, ZVLMiddlewareException: 'ZVLMiddlewareException' } as const;
export type AuthErrors = (typeof AuthErrors)[keyof typeof AuthErrors];

const codes = new Set<string | undefined>(Object.values(AuthErrors));
/** What the service says with other codes is technical. */
export const isForCustomers = (code?: string): boolean => codes.has(code);
