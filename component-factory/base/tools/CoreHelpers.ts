import type { FunctionComponent, ReactNode, Ref, RefObject } from 'react';
import { toBinary } from '#motion/toBinary.ts';
import { propsWithDefaults } from './propsWithDefaults.ts';

type RenderFunction<P, R> = (props: P, ref?: Ref<R>) => ReactNode;

/** Makes a component of a render function that takes its reference apart, with all that is attached to the function. */
function forwardRefWithStatics<P extends object, R, S extends object>(render: RenderFunction<P, R> & S, defaults: Partial<P> = {}) {
  const Component = ({ ref, ...props }: P & { ref?: Ref<R> }) => render(propsWithDefaults(props as unknown as P, defaults), ref);
  return Object.assign(Component as FunctionComponent<P & { ref?: Ref<R> }>, render as S);
}

/** Turns a handler of the design system, which takes a record, into one that takes the platform's event. */
const handleEvent =
  () =>
  <E>(handler?: (event: { native: E }) => void) =>
    handler && ((native: E) => handler({ native }));

const hasNode = async (ref: RefObject<unknown>): Promise<boolean> => Boolean(ref.current);

export const CoreHelpers = { toBinary, handleEvent, forwardRefWithStatics, hasNode };
