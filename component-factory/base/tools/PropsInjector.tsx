import { Children, type ComponentType, type ReactNode, cloneElement, isValidElement } from 'react';

type PropsInjectorProps<P extends object> = {
  type: ComponentType<P>;
  /** For the first child of the type, the second, and so on. */
  props: readonly Partial<P>[];
  defaultProps?: Partial<P>;
  children: ReactNode;
};

/** Hands properties to those children that are of one component. */
export function PropsInjector<P extends object>({ type, props, defaultProps, children }: PropsInjectorProps<P>) {
  let position = 0;
  return Children.map(children, (child) => {
    if (!isValidElement<P>(child) || child.type !== type) return child;
    return cloneElement(child, { ...defaultProps, ...props[position++] } as Partial<P>);
  });
}
