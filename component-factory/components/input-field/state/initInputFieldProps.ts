import { type MaskDefinition, maskPropKeys } from '@component-factory/base';
import { omit, pick } from 'es-toolkit';
import type { InputFieldMask, InputFieldProps } from '../types.ts';

type FieldProps = Omit<InputFieldProps, 'value' | 'mask'>;
type GivenMask = MaskDefinition & FieldProps;

const maskKeys = maskPropKeys as readonly (keyof MaskDefinition)[];
const isMask = (mask?: InputFieldMask): mask is GivenMask => mask !== undefined && 'mask' in mask;

/** The mask alone, without what it brings for its field. */
export const extractMaskProps = (mask: GivenMask) => pick(mask, [...maskKeys]) as MaskDefinition;

/** Lays what a mask brings for its field over the field's own properties. */
export const initInputFieldProps = ({ mask, ...props }: FieldProps & { mask?: InputFieldMask }): FieldProps & { mask?: MaskDefinition } =>
  isMask(mask) ? { ...props, ...omit(mask, [...maskKeys]), mask: extractMaskProps(mask) } : props;
