import type { IconForm } from '@component-factory/base';

/** The symbols that the brands draw each in their own way. */
export const IconsKeys = {
  LampO: 0,
  QuestionO: 1,
  NavMoreVO: 2,
  GovernO: 3,
  ChartPie01O: 4,
  ChartLineO: 5,
  SubscriptionO: 6,
  ConfigO: 7,
  FingerRightO: 8,
  FaqsO: 9,
  CalendarO: 10,
  ChartBarVDescending02O: 11,
  NavDownO: 12,
  ArrowRightO: 13,
  InvestSavingO: 14,
  TagO: 15,
  CalendarClockO: 16,
  ListO: 17,
  CloseO: 18,
  PlusO: 19,
  Plus: 20,
  ChartLineSimpleOff: 21,
  ChartLineSimple: 22,
  Delete: 23,
  RemoveTags: 24,
  NavRightO: 25,
  HeaderBack: 26,
} as const;
export type IconsKeys = (typeof IconsKeys)[keyof typeof IconsKeys];

export type MappedIcons = Readonly<Record<IconsKeys, IconForm>>;
