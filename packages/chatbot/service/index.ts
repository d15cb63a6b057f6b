export { CBService } from './CBService.ts';
export { chatbotOperationKeys } from './chatbotOperationKeys.ts';
export { chatbotOperations } from './chatbotOperations.ts';
