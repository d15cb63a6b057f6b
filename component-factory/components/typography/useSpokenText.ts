import { UNKNOWN_AMOUNT } from '@component-factory/base';
import { isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import { useActionLabels } from '#header-title/useActionLabels.ts';

/** The dash that stands for an amount, alone or before what follows amounts; not one between words. */
const UNKNOWN = new RegExp(`${UNKNOWN_AMOUNT}(?=\\s*(?:[€$/]|EUR|USD|$))`, 'g');

/** All that is written; nothing where a part writes a text of its own. */
const toText = (children: ReactNode): string | undefined => {
  const parts = [children].flat().map((part) => {
    if (typeof part === 'string') return part;
    return isValidElement<PropsWithChildren>(part) ? toText(part.props.children) : undefined;
  });
  return parts.includes(undefined) ? undefined : parts.join('');
};

/** What a screen reader says in place of a text: its label, if it has one, with unknown amounts in words. */
export const useSpokenText = (children: ReactNode, label?: string): string | undefined => {
  const { unknownAmount } = useActionLabels();
  const text = label ?? toText(children);
  const spoken = text?.replaceAll(UNKNOWN, unknownAmount);
  return spoken === text ? label : spoken;
};
