import { type FeedbackCardType, type IconForm, type WithTheme, withTheme } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';

type FeedbackCardIconProps = { icon?: IconForm; type?: FeedbackCardType | 'custom' };

/** The icon of a feedback card: that of its type, or the one given in the same look. */
export const FeedbackCardIcon = withTheme('feedbackCard')(({
  theme: { feedbackCard },
  icon,
  type = 'success',
}: FeedbackCardIconProps & { theme: WithTheme<'feedbackCard'> }) => {
  const { icon: icons, size } = feedbackCard;
  const ofType = type === 'custom' ? undefined : icons[type];
  return (
    <ComposedElement
      {...icons.base}
      {...size.feedbackIcon}
      container={{ styles: { ...size.feedbackIcon.container?.styles, ...icons.base.container?.styles } }}
      icon={{ ...icons.base.icon, source: icon ?? ofType?.icon.source }}
    />
  );
});
