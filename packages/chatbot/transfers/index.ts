export { ChatMoneyTransferFactory } from './ChatMoneyTransferFactory.tsx';
export { SetupMoneyTransfer, SetupMoneyTransferMessage } from './SetupMoneyTransfer.tsx';
export { TransfersProvider, useTransfersContext } from './TransfersProvider.tsx';
