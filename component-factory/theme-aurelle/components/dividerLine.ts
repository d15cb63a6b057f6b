export { dividerLineTheme as DividerLineTheme } from '@component-factory/base/theme';
