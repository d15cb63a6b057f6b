export { ErrorHub } from './ErrorHub.ts';
export { ErrorTopic } from './ErrorTopic.ts';
export { getRefusal } from './getRefusal.ts';
export { type HubErrorRecord, toErrorRecord } from './HubErrorRecord.ts';
export { keepSecret, maskSecrets } from './secrets.ts';
