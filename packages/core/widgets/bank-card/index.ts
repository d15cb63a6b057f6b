export { BankCard, type BankCardProps } from './BankCard.tsx';
