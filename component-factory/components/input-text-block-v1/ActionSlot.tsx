import { Box, type IconForm, type InputTextBlockV1Measures, type PlainColor } from '@component-factory/base';
import { CloseButton } from '#close-button/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { MountOpacity } from '#mount-opacity/index.ts';

type ActionSlotProps = {
  look: InputTextBlockV1Measures['icons'];
  icon: IconForm;
  fill: PlainColor;
  isFocused: boolean;
  onFocus: () => void;
  onClear: () => void;
};

/** An icon that leads into the text. While that is written, it keeps its room for a button that clears the text. */
export const ActionSlot = ({ look, icon, fill, isFocused, onFocus, onClear }: ActionSlotProps) => {
  const { clear } = useActionLabels();
  const { size, sx } = look.baseIcon;
  // A press on the text does the same: screen readers and keyboards need only one of them.
  const action = (
    <ComposedElement
      size={size}
      fill={fill}
      icon={{ source: icon }}
      onPress={onFocus}
      accessibility={{ accessibilityRole: 'none', native: { accessible: false, tabIndex: -1 } }}
    />
  );
  return (
    <Box styles={{ position: 'relative' }} sx={look.container}>
      {isFocused ? (
        <Box styles={{ opacity: 0 }} sx={sx}>
          {action}
        </Box>
      ) : (
        <MountOpacity sx={sx}>{action}</MountOpacity>
      )}
      {isFocused && (
        <MountOpacity {...look.clearIcon} styles={{ position: 'absolute', bottom: 0 }}>
          <CloseButton appearance="tertiary" size="xSmall" variant="light" accessibilityLabel={clear} onPress={onClear} />
        </MountOpacity>
      )}
    </Box>
  );
};
