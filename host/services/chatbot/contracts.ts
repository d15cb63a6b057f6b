// What the module takes from this service.
export type * from '@vantor/chatbot/enums/ActionFlowTypeModelEnum.ts';
export type * from '@vantor/chatbot/enums/AssetTypeModel.ts';
export type * from '@vantor/chatbot/enums/ButtonTypeRedirect.ts';
export type * from '@vantor/chatbot/enums/KeyboardEnum.ts';
export type * from '@vantor/chatbot/enums/MoneyTransferTypeEnum.ts';
export type * from '@vantor/chatbot/enums/UIComponentTypeEnum.ts';
export type * from '@vantor/chatbot/messages/index.ts';
