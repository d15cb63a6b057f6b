import { Box, type BoxHandle, Platform } from '@component-factory/base';
import { ComposableTypography, type ComposableTypographyProps } from '@component-factory/components';
import { noop } from 'es-toolkit';
import { useRef, useState } from 'react';
import { InfoIconTooltip } from './InfoIconTooltip.tsx';

interface InfoTextProps extends ComposableTypographyProps {
  onPressIcon?: () => void;
  /** The icon has come to stand alone in its line. */
  onIconAlone?: () => void;
}

/** Android stands a view in a text on the letters, and lowers them for a higher one. As low as they are, it reaches beyond them on both sides. */
const LOW = { height: 12, alignItems: 'center' } as const;

/** A text that may have an "icon" tag where it is explained. The text keeps the room: on a phone, no screen reader reaches a button in it. */
export const InfoText = ({ tags, onPressIcon, onIconAlone, ...props }: InfoTextProps) => {
  const frame = useRef<BoxHandle>(null);
  const room = useRef<BoxHandle>(null);
  const [place, setPlace] = useState<{ left: number; top: number }>();
  // A phone tells the layout of what stands within the room, but not where the text puts that.
  const locate = async () => {
    if (!frame.current || !room.current) return;
    const [origin, icon] = await Promise.all([frame.current.measure(), room.current.measure()]);
    const left = icon.pageX - origin.pageX;
    setPlace({ left, top: icon.pageY - origin.pageY });
    if (left < 1) onIconAlone?.();
  };
  const follow = () => void locate().catch(noop); // it may have gone
  const icon = (
    <Box styles={{ opacity: 0, ...(Platform.is('android') && LOW) }}>
      <Box ref={room} onLayoutChanged={follow}>
        <InfoIconTooltip />
      </Box>
    </Box>
  );
  return (
    <Box ref={frame} styles={{ flexDirection: 'column' }} onLayoutChanged={follow}>
      <ComposableTypography {...props} tags={{ ...tags, icon }} />
      {place && (
        <Box styles={{ position: 'absolute' }} style={place}>
          <InfoIconTooltip onInfoIconPress={onPressIcon} />
        </Box>
      )}
    </Box>
  );
};
