import { id, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { botButton, flow } from '../BotButton.ts';
import { list, money, number, text, textOrNumber } from '../fields.ts';

const card = record({
  id: textOrNumber,
  fiid: text,
  accountType: text,
  /** With "x" for hidden digits. */
  number: text,
  cardName: text,
  balance: money,
  expiration: text,
  accountId: textOrNumber,
  selectedCardId: textOrNumber,
});
export type ChatCard = v.InferOutput<typeof card>;
export const cardManagement = record({ carousel: list(card), buttons: list(botButton) });
export const cardsCarousel = record({ cards: list(card), buttons: list(botButton) });

const branch = record({
  code: textOrNumber,
  name: text,
  address: text,
  city: text,
  /** In kilometres. */
  distance: number,
});
export type Branch = v.InferOutput<typeof branch>;
export const branchInfo = record({ branchesInfo: list(branch), buttons: list(botButton) });

export const security = record({
  /** Only the first counts. */
  credentialOption: list(v.string()),
  /** The asked positions of the customer's code, joined by "-". */
  credential: text,
  nextFlow: v.optional(flow),
});

export const authentication = record({
  credentialType: text,
  /** Tells where the code was sent. */
  smsMessage: text,
  multiChannelPositions: v.optional(listOf(id)),
});

const summaryRow = record({ title: text, text, textHtml: text });
export const operationSummary = record({
  /** "Withdraw" or "CancelReplaceCard". */
  type: text,
  header: text,
  footer: text,
  highlighted: v.optional(record({ value: textOrNumber, prefix: text, sufix: text, subtitle: text })),
  body: v.optional(
    record({
      withdrawInformation: v.optional(record({ amount: textOrNumber, currency: text })),
      cardInformation: v.optional(record({ fiid: text, accountType: text, cardNumber: text, cardName: text })),
      /** Texts under the keys of their titles, in the order in which they show. */
      cancelCardInformation: v.optional(v.record(v.string(), v.nullish(id))),
    }),
  ),
  /** The card or account, where there is no `body`. */
  selected: v.optional(record({ title: text, value: text, image: v.optional(record({ fiid: text, accountTyle: text })) })),
  information: list(summaryRow),
  alert: text,
});
export type OperationSummary = v.InferOutput<typeof operationSummary>;
