import { STARTS as inChatbot } from '../services/chatbot/Customer.ts';
import { STARTS as inDmm } from '../services/dmm/starts.ts';
import { starts as inNestra } from '../services/nestra/data/starts.ts';

/** First words of an alias, by which the services know how a customer starts. */
export const exampleCustomers: readonly string[] = Object.keys({ ...inDmm, ...inNestra, ...inChatbot }).sort();
