import { ComposedElement, type ComposedElementProps, type PopperHandle, Tooltip } from '@component-factory/components';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

interface ComposedElementWithTooltipProps extends ComposedElementProps {
  /** It can't be used now. */
  isUnavailable: boolean;
}

const PATIENCE = 3;
const BUBBLE = { width: 'auto', paddingVertical: 10, paddingHorizontal: 15 } as const;

/** A button that sends whoever insists to the options above. */
export const ComposedElementWithTooltip = ({ isUnavailable, onPress, ...element }: ComposedElementWithTooltipProps) => {
  const { t } = useTranslation();
  const tooltip = useRef<PopperHandle>(null);
  const presses = useRef(0);

  const press = () => {
    onPress?.();
    if (!isUnavailable) return;
    presses.current = (presses.current + 1) % PATIENCE;
    if (presses.current === 0) void tooltip.current?.show();
  };
  const hint = (
    <Tooltip.Container>
      <Tooltip.Description>{t('chatbot.homePage.tooltip')}</Tooltip.Description>
    </Tooltip.Container>
  );
  return (
    <Tooltip ref={tooltip} inset="s5" containerStyles={BUBBLE} content={hint}>
      <ComposedElement size="medium" {...element} onPress={press} />
    </Tooltip>
  );
};
