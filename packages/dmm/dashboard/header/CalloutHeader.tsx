import { selectNotificationSupported } from '@vantor/core/state';
import { useSelector } from 'react-redux';
import { selectAreFiguresLoading } from '../selectAreFiguresLoading.ts';
import { OptionsCallout } from './OptionsCallout.tsx';

interface CalloutHeaderProps {
  /** Draws attention to the button. */
  walkthroughTooltipHighlight?: boolean;
  disabledOnPress?: boolean;
}

/** The dashboard's options; they wait for its figures. */
export const CalloutHeader = ({ walkthroughTooltipHighlight, disabledOnPress = false }: CalloutHeaderProps) => {
  const isLoading = useSelector(selectAreFiguresLoading);
  const hasNotifications = useSelector(selectNotificationSupported);
  return (
    <OptionsCallout
      iconSize="large"
      hasNotifications={hasNotifications}
      isHighlighted={walkthroughTooltipHighlight}
      isInert={isLoading || disabledOnPress}
    />
  );
};
