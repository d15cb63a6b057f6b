export { draggableGridTheme as DraggableGridTheme } from '@component-factory/base/theme';
