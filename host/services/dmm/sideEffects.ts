import type { OperationEnum, SideEffectOperation, SideEffectOperationParameterType } from './contracts.ts';

type Parameters = Partial<Record<SideEffectOperationParameterType, unknown>>;

/** An operation that the module is asked to run next. */
export const sideEffect = (operation: OperationEnum, parameters: Parameters = {}): SideEffectOperation => ({
  operation,
  parameters: Object.entries(parameters).map(([name, value]) => ({ name: name as SideEffectOperationParameterType, value })),
});

/** One that the module limits to the accounts that the dashboard shows. */
export const filteredSideEffect = (operation: OperationEnum, parameters: Parameters = {}): SideEffectOperation =>
  sideEffect(operation, { ...parameters, filterAccountIds: [] });
