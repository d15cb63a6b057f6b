import { ArrowLeft } from '@component-factory/icons/aurelle';
import * as glyphs from '@component-factory/icons/solenne';
import { IconsKeys as Keys, type MappedIcons } from './IconsKeys.ts';

export const iconsQx: MappedIcons = {
  [Keys.LampO]: glyphs.CeilingLamp.Outline,
  [Keys.QuestionO]: glyphs.Cube.Outline,
  [Keys.NavMoreVO]: glyphs.NavDot.Fill,
  [Keys.GovernO]: glyphs.Bank.Outline,
  [Keys.ChartPie01O]: glyphs.Pie1.Outline,
  [Keys.ChartLineO]: glyphs.Hierarchy.Outline,
  [Keys.SubscriptionO]: glyphs.Receipt.Outline,
  [Keys.ConfigO]: glyphs.Settings.Outline,
  [Keys.FingerRightO]: glyphs.Cursor.Outline,
  [Keys.FaqsO]: glyphs.QuestionB.Outline,
  [Keys.CalendarO]: glyphs.Calendar.Outline,
  [Keys.ChartBarVDescending02O]: glyphs.Bar.Outline,
  [Keys.NavDownO]: glyphs.ChevronDown.Fill,
  [Keys.ArrowRightO]: glyphs.ChevronRight.Fill,
  [Keys.InvestSavingO]: glyphs.GraphStats.Outline,
  [Keys.TagO]: glyphs.Tags.Outline,
  [Keys.CalendarClockO]: glyphs.Calendar.Outline,
  [Keys.ListO]: glyphs.FileRotate.Outline,
  [Keys.CloseO]: glyphs.Close.Outline,
  [Keys.PlusO]: glyphs.PlusLight.Fill,
  [Keys.Plus]: glyphs.PlusBold.Fill,
  [Keys.ChartLineSimpleOff]: glyphs.GraphStatsCut.Outline,
  [Keys.ChartLineSimple]: glyphs.GraphStats.Outline,
  [Keys.Delete]: glyphs.DeleteTrash.Fill,
  [Keys.RemoveTags]: glyphs.TagCut.Outline,
  [Keys.NavRightO]: glyphs.ChevronRight.Fill,
  [Keys.HeaderBack]: ArrowLeft.Outline,
};
