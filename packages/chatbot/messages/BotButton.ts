import { known, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { ButtonTypeEnum } from '#enums/ButtonTypeEnum.ts';
import { ButtonTypeRedirect } from '#enums/ButtonTypeRedirect.ts';
import { number, text, textOrNumber } from './fields.ts';

/** Where the service goes on; it gets the record back as it came. */
export const flow = record({
  /** One of `MainFlowsEnum`. */
  mainFlow: text,
  /** One of `SubFlowEnum`. */
  subFlow: text,
});
export type BotFlow = v.InferOutput<typeof flow>;

/** A next step that the assistant offers. */
export const botButton = record({
  text,
  type: known(ButtonTypeEnum),
  /** What a button of the type "Action" or "Operation" asks for. */
  action: known(ActionTypeEnum),
  /** The block to go to; on a link, its address. */
  payload: text,
  /** The service's own order. */
  index: number,
  id: textOrNumber,
  operationId: text,
  nextFlow: v.optional(flow),
  /** The block to go to from buttons on cards, and on transfers that open no screen of the host's. */
  destinationFlowAi: text,
  buttonTypeRedirect: known(ButtonTypeRedirect),
});
export type BotButton = v.InferOutput<typeof botButton>;
