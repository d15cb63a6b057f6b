export { type CycleProperty, isCycleProperty } from './isCycleProperty.ts';
export { OperationDynamicProperties } from './OperationDynamicProperties.tsx';
export { OperationDynamicPropertiesItem } from './OperationDynamicPropertiesItem.tsx';
export { PropertyValue } from './PropertyValue.tsx';
export { AddTag } from './tags/AddTag.tsx';
export { DetailTag } from './tags/DetailTag.tsx';
export { TagsFrame } from './tags/TagsFrame.tsx';
