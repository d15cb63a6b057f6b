import { InputTextBlockV1 } from '#input-text-block-v1/index.ts';
import * as components from './InputTextBlockComponents.ts';
import type { InputTextBlockProps } from './types.ts';

const { Container, DynamicWidthInput, EndElement, Suffix } = components;

const Block = ({ fontWeight, suffix, showDefaultActionElement, customEndElement, ...props }: InputTextBlockProps) => (
  <Container {...props}>
    <DynamicWidthInput size={props.size} fontWeight={fontWeight} />
    <Suffix size={props.size} suffix={suffix} />
    <EndElement size={props.size} showDefaultActionElement={showDefaultActionElement} customElement={customEndElement} />
  </Container>
);

/** A large text or amount in the middle of a screen, which can be typed into. */
export const InputTextBlock = Object.assign(Block, { displayName: 'InputTextBlock', components, V1: InputTextBlockV1 });
