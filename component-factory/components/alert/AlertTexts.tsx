import { useAnnouncement, type WithTheme } from '@component-factory/base';
import { ComposableTypography, composableTypography, type Tags } from '#composable-typography/index.ts';
import { Typography } from '#typography/index.ts';
import { URGENT, useAlertContext } from './AlertContext.ts';
import { withAlertTheme } from './withAlertTheme.tsx';

type Themed = { theme: WithTheme<'alert'> };

const useWarning = (text?: string, tags?: Tags) => {
  const isUrgent = URGENT.has(useAlertContext().type);
  useAnnouncement(isUrgent ? composableTypography({ text, tags }).accessibleText : undefined);
};

export const AlertTitle = withAlertTheme('Alert.Title', ({ theme, text }: Themed & { text?: string }) => {
  useWarning(text);
  return <Typography sx={theme.alert.title}>{text}</Typography>;
});

export type AlertDescriptionProps = {
  text?: string;
  /** What stands for the tags in the text. */
  tags?: Tags;
};

export const AlertDescription = withAlertTheme('Alert.Description', ({ theme, text, tags }: Themed & AlertDescriptionProps) => {
  const sx = theme.alert.description;
  useWarning(text, tags);
  return tags ? <ComposableTypography text={text} tags={tags} baseProps={{ sx }} /> : <Typography sx={sx}>{text}</Typography>;
});
