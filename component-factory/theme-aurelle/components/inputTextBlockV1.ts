import type { InputTextBlockV1Record } from '@component-factory/base/theme';

export const InputTextBlockV1Theme: InputTextBlockV1Record = {};
