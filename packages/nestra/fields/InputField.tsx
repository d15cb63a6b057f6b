/*
 * Adapts the design system's input field to two app looks and adds an optional icon at its end.
 * `withMultiApp` receives one variant for each look, and both pass their icons and colour to a
 * shared core. The core builds the end element and leaves the rest to the design system.
 */
import type { ColorToken, IconForm } from '@component-factory/base';
import { InputField as DesignSystemInputField } from '@component-factory/components';
import { Calendar, NavDown } from '@component-factory/icons/aurelle';
import { Calendar as CalendarQx, ChevronDown } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ComponentProps } from 'react';

type FieldProps = ComponentProps<typeof DesignSystemInputField>;
export type InputFieldProps = FieldProps & {
  /** What the field opens, told by the icon at its end. */
  mode?: 'selector' | 'calendar';
};

type Look = { icons: Record<'selector' | 'calendar', IconForm>; editableEndElementColor: ColorToken };

const { Action } = DesignSystemInputField.elements;
/**
 * Fills the action's selector slot with nothing, so that only the icon is drawn.
 */
const hidden = () => null;

/**
 * The caller's props are spread last, so a given `size` or `endElement` replaces the default; the
 * date field brings its own end element this way.
 */
const InputFieldCore = ({ mode, icons, editableEndElementColor, ...props }: InputFieldProps & Look) => {
  // Without a `mode` this is undefined, and no end element is built.
  const Icon = mode && icons[mode];
  // Read without being taken out of `props`, so the field itself still receives it.
  const { editable = true } = props;
  return (
    <DesignSystemInputField
      size="xxLarge"
      endElement={
        Icon && (
          <Action
            icon={() => <Icon size="xSmall" fill={editable ? 'color_01.500' : 'color_01.90'} />}
            selector={hidden}
            backgroundColor={editable ? editableEndElementColor : 'color_01.70'}
          />
        )
      }
      {...props}
    />
  );
};

const ICONS_TVQ = { selector: NavDown.Outline, calendar: Calendar.Outline };
const InputFieldTvq = (props: InputFieldProps) => <InputFieldCore {...props} icons={ICONS_TVQ} editableEndElementColor="color_01.80" />;

const ICONS_QX = { selector: ChevronDown.Outline, calendar: CalendarQx.Outline };
const THIN_BORDER = { borderWidth: 0.3, borderRadius: 4 };
/**
 * The border follows the spread, so a caller's `_inputContainerStyles` has no effect in this
 * variant.
 */
const InputFieldQx = (props: InputFieldProps) => (
  <InputFieldCore {...props} icons={ICONS_QX} editableEndElementColor="color_01.50" _inputContainerStyles={THIN_BORDER} />
);

/** The text field of the savings forms. */
export const InputField = withMultiApp({ tvq: InputFieldTvq, qx: InputFieldQx });
