// What the module takes from this service.
export type * from '../../../packages/chatbot/enums/ActionFlowTypeModelEnum.ts';
export type * from '../../../packages/chatbot/enums/AssetTypeModel.ts';
export type * from '../../../packages/chatbot/enums/ButtonTypeRedirect.ts';
export type * from '../../../packages/chatbot/enums/KeyboardEnum.ts';
export type * from '../../../packages/chatbot/enums/MoneyTransferTypeEnum.ts';
export type * from '../../../packages/chatbot/enums/UIComponentTypeEnum.ts';
export type * from '../../../packages/chatbot/messages/index.ts';
