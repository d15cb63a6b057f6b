import type { UserInfo } from './UserInfo.ts';

/** Without the alias of both only the session tells, and no store keeps that. */
export const isSameCustomer = (one: UserInfo, other: UserInfo): boolean =>
  one.alias && other.alias ? one.alias === other.alias : Boolean(one.sessionId) && one.sessionId === other.sessionId;
