export type { DmmDashboardReply, DmmStageReply, GetDmmResponse } from '#service/replies/dashboard.ts';
export type { SideEffectOperation } from '#service/replies/operations.ts';
