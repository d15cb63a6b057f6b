import type { StepperRecord } from '@component-factory/base/theme';

export const StepperTheme: StepperRecord = {};
