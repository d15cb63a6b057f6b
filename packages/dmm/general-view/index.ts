export { CalendarHorizontal } from './calendar/CalendarHorizontal.tsx';
export { GeneralViewTitle } from './GeneralViewTitle.tsx';
