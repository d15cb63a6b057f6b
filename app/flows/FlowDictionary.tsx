import { NativeAppFlow } from '@vantor/core/config';
import { NativeModuleTestPage } from '@vantor/core/screen-kit/bridge-test';
import type { ComponentType } from 'react';
import type { AdditionalProps } from '../launch.ts';

export type FlowProps = { additionalProps?: AdditionalProps };

/** The flow that each code of the host opens. */
const FLOWS: Readonly<Partial<Record<string, ComponentType<FlowProps>>>> = {
  [NativeAppFlow.NATIVE_MODULE_TEST]: NativeModuleTestPage,
};

export const FlowDictionary = ({ flow, additionalProps }: FlowProps & { flow?: string }) => {
  const Flow = flow === undefined ? undefined : FLOWS[flow];
  return Flow ? <Flow additionalProps={additionalProps} /> : null;
};
