import { NativeAppFlow } from '@vantor/core/config';
import { NativeModuleTestPage } from '@vantor/core/screen-kit/bridge-test';
import type { FlowProps } from '@vantor/core/flow';
import { flows } from './flows.ts';

type FlowDictionaryProps = Omit<FlowProps, 'subFlow'> & { flow?: string };

/** Draws the flow that a code of the host opens; an unknown code opens nothing. */
export const FlowDictionary = ({ flow, additionalProps, onTaken }: FlowDictionaryProps) => {
  if (flow === NativeAppFlow.NATIVE_MODULE_TEST) return <NativeModuleTestPage additionalProps={additionalProps} />;
  const found = Object.values(flows).find(({ codes }) => codes.some((code) => code === flow));
  if (!found) return null;
  return <found.Component additionalProps={additionalProps} onTaken={onTaken} subFlow={flow === found.codes[0] ? undefined : flow} />;
};
