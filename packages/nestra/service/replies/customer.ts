import { id, listOf, numeric, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';

const order = given(numeric, 0);

/** `topic` is the id of the question's topic. */
const faq = record({ question: v.string(), answer: v.string(), order, topic: v.optional(id) });
export type Faq = v.InferOutput<typeof faq>;
const topic = record({ id, name: v.string(), order });
export type ServerTopic = v.InferOutput<typeof topic>;
export const faqsReply = record({ faqs: v.optional(listOf(faq), []), topics: v.optional(listOf(topic), []) });
export type FaqsReply = v.InferOutput<typeof faqsReply>;

/** How the customer is to authenticate. */
export const authenticationTypeReply = record({ authenticationType: v.string() });
export const authenticationMessageReply = record({
  /** The phone number, as the customer may see it. */
  labelToDisplay: v.optional(v.string()),
  /** The positions of the code that are asked for. */
  multiChannelPositions: v.optional(v.array(id)),
});

/** A PDF as base64 text. */
export const documentReply = record({ base64Document: v.string(), type: v.optional(v.string()) });
export const acceptedDocumentReply = record({
  documentsStatus: v.optional(listOf(record({ accepted: v.optional(v.boolean(), false) })), []),
});

const chips = v.optional(listOf(v.string()), []);
/** What the customer can pick when rating, after a good and after a bad mark. */
export const feedbackChipsReply = record({ usefulFeedbackChips: chips, uselessFeedbackChips: chips });

export const imageUploadReply = record({ imageId: id });
export const imageDownloadReply = record({ binaryBase64: v.optional(v.string()) });

export const successReply = record({ success: v.optional(v.boolean()) });
