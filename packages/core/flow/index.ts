export { type AdditionalProps, additionalPropsSchema, lastingProps } from './AdditionalProps.ts';
export { defineFlow, type FlowProps, type FlowRecord } from './FlowRecord.ts';
