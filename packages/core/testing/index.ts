export { inFlow } from './inFlow.tsx';
export { type OpenedPage, openFlowPage } from './openFlowPage.tsx';
export type { Answers, Envelope } from './playNetwork.ts';
export { closeFlow, runFlow, settle } from './runFlow.ts';
