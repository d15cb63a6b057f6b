export { DetailsViewUpcomingPayments } from './details-view/DetailsViewUpcomingPayments.tsx';
