import type { BoxProps, StyleRecord } from '@component-factory/base';
import type { ComposedElementProps, TypographyProps } from '@component-factory/components';
import type { BoxLook } from './PdfViewerTheme.ts';

export type ContactFeedback = {
  container: BoxLook;
  content: { container: BoxLook };
  icon: ComposedElementProps;
  title: TypographyProps;
  subtitle: TypographyProps;
  buttons: { container: BoxLook };
};

/** A ticket with the day and hour of a call; its lower edge is torn. */
export type ScheduleBox = {
  container: Pick<BoxProps, 'styles' | 'web'>;
  title: TypographyProps;
  backgroundColorDivider: StyleRecord['backgroundColor'];
  dateAndHourContainer: BoxLook;
  date: TypographyProps;
  hour: TypographyProps;
  effectContainer: BoxLook;
};

/** How asking for a call ends. */
export type ContactButtonTheme = {
  appInputPhone: { icons: { navDown: ComposedElementProps } };
  click2CallContactFeedbackCalling: ContactFeedback;
  click2CallContactFeedbackError: ContactFeedback;
  scheduleContactFeedbackError: ContactFeedback;
  scheduleContactFeedbackSuccess: ContactFeedback & { scheduleBox: ScheduleBox };
};
