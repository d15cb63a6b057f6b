/*
 * Lets JSX choose what to draw by truthiness or by matching a value. The elements of a branch not
 * taken are still created, because JSX evaluates them first, but they are not rendered.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

type WithChildren = { children?: ReactNode };

/**
 * Any falsy value hides the children, so a count of 0 draws nothing rather than a zero.
 */
export const Render = ({ if: shown, children }: WithChildren & { if: unknown }) => (shown ? children : null);
export const If = ({ isTrue, children }: WithChildren & { isTrue: unknown }) => (isTrue ? children : null);
export const Conditional = (props: { control: unknown; if: ReactNode; else?: ReactNode }) => (props.control ? props.if : props.else);

type CaseProps = WithChildren & { value: unknown };
const Case = ({ children }: CaseProps) => children;
/**
 * Compares the component itself, so a wrapper around `Case` is passed over.
 */
const isCase = (child: ReactNode): child is ReactElement<CaseProps> => isValidElement(child) && child.type === Case;

/**
 * With a list, one equal entry is enough: 'b' matches ['a', 'b'].
 */
const matches = (value: unknown, accepted: unknown) => (Array.isArray(accepted) ? accepted.includes(value) : accepted === value);

/** Draws the first `Switch.Case` whose value is this one or lists it. */
const SwitchBase = ({ value, children }: CaseProps) =>
  Children.toArray(children).find((child) => isCase(child) && matches(value, child.props.value)) ?? null;
export const Switch = Object.assign(SwitchBase, { Case });
