export { Days } from './Days.tsx';
export { DaysList } from './DaysList.tsx';
export { SelectView } from './SelectView.tsx';
