import { type ElementSizeKey, type StyleRecord, useIsFirstRender } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { InputField, InputFieldContext } from '#input-field/index.ts';
import { MountOpacity } from '#mount-opacity/index.ts';
import { useTextBlockLook } from './useTextBlockLook.ts';

const { ClearButton } = InputField.components;

const NO_STOP = { attributes: { tabIndex: -1 } } as const;

type SlotProps = { isThereAtOnce: boolean; styles: StyleRecord; onPress: () => void; children?: ReactNode };

/** Fades in each time it comes back, though not with the field itself. */
const ActionSlot = ({ isThereAtOnce, styles, onPress, children }: SlotProps) => {
  const [bypass] = useState(isThereAtOnce);
  return (
    // It does what a press on the text does: screen readers and keyboards need only one of them.
    <MountOpacity bypass={bypass} accessible={false} accessibilityRole="none" native={NO_STOP} onPress={onPress} styles={styles}>
      {children}
    </MountOpacity>
  );
};

type EndElementProps = { size?: ElementSizeKey; showDefaultActionElement?: boolean; customElement?: ReactNode };

/** What stands behind text and suffix: the clear button while there is something to clear, else an element that leads into the text. */
export const EndElement = ({ size, showDefaultActionElement = true, customElement }: EndElementProps) => {
  const { flags, props, themeSnapshot, handlers } = InputFieldContext.useInputFieldContext();
  const { Action, defaultActionElementAlignmentStyles: lift } = useTextBlockLook(size);
  const isThereAtOnce = useIsFirstRender();
  const { clearButtonSize, clearButtonContainerSize: width } = themeSnapshot.size;
  const hasContent = props.clearButton || showDefaultActionElement || customElement; // else it would only push the text aside
  if (!flags.isEnabled || !hasContent) return null;
  if (!showDefaultActionElement && !customElement && props.forceClearButtonState) return <ClearButton size={clearButtonSize.token} />;
  if (flags.clearButtonIsVisible) {
    return (
      <MountOpacity styles={lift}>
        <ClearButton />
      </MountOpacity>
    );
  }
  const place: StyleRecord = customElement ? { alignSelf: 'center' } : lift;
  return (
    <ActionSlot
      isThereAtOnce={isThereAtOnce}
      onPress={handlers.focus}
      styles={{ width, justifyContent: 'center', flexShrink: 0, ...place }}
    >
      {customElement ?? (showDefaultActionElement && <Action size={clearButtonSize.token} />)}
    </ActionSlot>
  );
};
