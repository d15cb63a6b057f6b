import { type ComponentType, memo, type ReactNode, type Ref } from 'react';
import * as components from './InputFieldComponents.ts';
import * as elements from './InputFieldElements.ts';
import { InputFieldMasks } from './InputFieldMasks.tsx';
import * as presets from './InputFieldPresets.ts';
import * as context from './state/index.ts';
import { useAutoMultiline } from './state/useAutoMultiline.ts';
import { useKept } from './state/useKept.ts';
import { usePopperV2Middleware } from './state/usePopperV2Middleware.ts';
import type { InputFieldContextValue, InputFieldHandle, InputFieldProps, PreparedInputFieldProps } from './types.ts';

/** What a composition is drawn with: the field's state, properties of its own, and the children that its caller gave. */
export type InputFieldCompositionProps<Own extends object = object> = Omit<InputFieldContextValue, 'props'> & {
  props: PreparedInputFieldProps & Own;
  factoryChildren?: ReactNode;
};
type FieldProps<Own extends object> = InputFieldProps & Own & { ref?: Ref<InputFieldHandle>; children?: ReactNode };

/** Makes a field of a composition, which lays the field's parts out and is drawn again only when more than the text changes. */
export const createInputFieldComponent = <Own extends object = object>(
  Composition: ComponentType<InputFieldCompositionProps<Own>>,
  defaultProps?: Partial<InputFieldProps>,
) => {
  const Kept = memo(Composition) as unknown as ComponentType<InputFieldCompositionProps>;
  return ({ ref, children, ...props }: FieldProps<Own>) => {
    const factoryChildren = useKept(children);
    return (
      <context.InputFieldProvider {...props} ref={ref} defaultProps={defaultProps}>
        {(field) => <Kept {...field} factoryChildren={factoryChildren} />}
      </context.InputFieldProvider>
    );
  };
};

/** The same, with all that a field can be built and filled with. */
export const createInputFieldComponentWithStatics = <Own extends object = object>(
  ...parameters: Parameters<typeof createInputFieldComponent<Own>>
) => {
  const field = Object.assign(createInputFieldComponent(...parameters), {
    displayName: 'InputField',
    elements,
    components,
    masks: InputFieldMasks,
    hooks: { useAutoMultiline, usePopperV2Middleware },
    context,
  });
  // Most fields need neither lists nor drawers, which are loaded when they are asked for.
  return Object.defineProperty(field, 'presets', { get: () => presets }) as typeof field & { readonly presets: typeof presets };
};
