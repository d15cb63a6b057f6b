import { Portal, withTheme, type WithTheme } from '@component-factory/base';
import { useActionLabels } from '#header-title/index.ts';
import { CalloutArea, type CalloutAreaProps } from './CalloutArea.tsx';
import { useCalloutSteps } from './useCalloutSteps.ts';

export type CalloutLayerProps = CalloutAreaProps & {
  visible?: boolean;
  /** It has gone; also told once of a callout that begins closed. */
  onAnimationEnd?: () => void;
};

const Layer = ({ theme: { callout }, visible = false, onAnimationEnd, ...area }: CalloutLayerProps & { theme: WithTheme<'callout'> }) => {
  const { animation } = callout;
  const { more: label } = useActionLabels();
  const { isMounted, ...steps } = useCalloutSteps({ visible, duration: animation.overlay.duration, onAnimationEnd });
  return (
    <Portal
      visible={isMounted}
      isLeaving={!visible}
      dialog={{ label, opener: area.boxRef }}
      onCloseRequest={visible ? area.onCloseRequest : undefined}
    >
      <CalloutArea {...area} {...steps} visible={visible} animation={animation} />
    </Portal>
  );
};

/** Covers the screen but for one element, and opens a balloon beside it. */
export const CalloutLayer = withTheme('callout')(Layer);
