import type { LinkRecord } from '@component-factory/base/theme';

export const LinkTheme: LinkRecord = {};
