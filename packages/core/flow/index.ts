export { type AdditionalProps, additionalPropsSchema } from './AdditionalProps.ts';
export { defineFlow, type FlowProps, type FlowRecord } from './FlowRecord.ts';
