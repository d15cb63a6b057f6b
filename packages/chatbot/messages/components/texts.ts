import { listOf, numeric, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { botButton } from '../BotButton.ts';
import { flag, list, number, text as optionalText } from '../fields.ts';

const textFields = {
  text: optionalText,
  /** The same with its tags. */
  textHtml: optionalText,
  buttons: v.optional(listOf(botButton)),
};
export const text = record(textFields);
export type TextRecord = v.InferOutput<typeof text>;

export const quickReply = record({ ...textFields, hideOnClick: flag });
export const confirmationMessage = record({
  ...textFields,
  /** The `index` of the button that confirms; any other takes the message away. */
  confirmButton: number,
});

export const unsure = record({ ...textFields, hideOnClick: flag });
export const minorMessage = list(record({ text: optionalText }));
export const media = record({ mediaUrl: optionalText });

const panel = record({ imageUrl: optionalText, title: optionalText, description: optionalText, buttons: list(botButton) });
export type Panel = v.InferOutput<typeof panel>;
export const panelsCarousel = record({ panels: list(panel) });

const step = record({ order: numeric, text: optionalText, textHtml: optionalText, image: optionalText });
export type StepByStepItem = v.InferOutput<typeof step>;
export const steps = record({ stepByStep: list(step) });

const multiStep = record({ label: optionalText, steps: list(step) });
export type MultiStepDetail = v.InferOutput<typeof multiStep>;
export const multiStepByStep = record({ multiStepDetails: list(multiStep) });

export const shortcuts = record({ buttons: list(botButton) });
export const buttonsStructureCustom = record({ buttonsStructures: list(botButton), hideOnClick: flag });
