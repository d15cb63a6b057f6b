export { WidgetsConfig } from './WidgetsConfig.ts';
