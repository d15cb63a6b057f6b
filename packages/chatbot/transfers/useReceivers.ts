import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { MoneyTransferTypeEnum } from '#enums/MoneyTransferTypeEnum.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { contactItem, isSamePerson, orderByName, removeDuplicated } from './listItems.ts';
import type { BeneficiaryListItem, ParsedContact } from './receivers.ts';
import { useTransfersContext } from './TransfersProvider.tsx';

export interface Candidates {
  items: readonly BeneficiaryListItem[];
  /** All of the phone's contacts with the name, those too who can't get the money. */
  contacts: readonly ParsedContact[];
  /** Nobody is missing because a search failed. */
  isComplete: boolean;
}

type Search = {
  messageId: string;
  /** Nothing while the customer is still asked; the search starts anew when it changes. */
  canRead: boolean | undefined;
  search: () => Promise<Candidates>;
  choose: (item: BeneficiaryListItem) => void;
  onFound?: (items: readonly BeneficiaryListItem[]) => void;
};

/** Contacts without a number, who aren't in the list under another one: who has the name may be meant all the same. */
const addUnreachable = (items: readonly BeneficiaryListItem[], contacts: readonly ParsedContact[]): readonly BeneficiaryListItem[] => {
  const isListed = (contact: ParsedContact) => items.some((item) => isSamePerson(item, contact));
  const unreachable = contacts.filter((contact) => !contact.phoneNumber && !isListed(contact));
  return items.length > 0 ? [...items, ...unreachable.map((contact) => contactItem(contact, MoneyTransferTypeEnum.MBWAY))] : items;
};

/**
 * Looks for those who may be meant, while the assistant seems to think. Where nobody else can be meant, the only one is chosen at once, but
 * neither by opening the assistant nor once a choice has failed: it would fail again and again.
 */
export const useReceivers = ({ messageId, canRead, search, choose, onFound }: Search): readonly BeneficiaryListItem[] => {
  const dispatch = useDispatch();
  const store = useStore<ChatbotRootState>();
  const { resumedId } = useTransfersContext();
  const [items, setItems] = useState<readonly BeneficiaryListItem[]>([]);

  const find = useEffectEvent(() => search());
  const show = useEffectEvent(({ items: candidates, contacts, isComplete }: Candidates) => {
    const found = addUnreachable(candidates, contacts).reduce(removeDuplicated, []).toSorted(orderByName);
    setItems(found);
    dispatch(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Idle }));
    const [only, ...others] = found;
    const hasFailed = store.getState().appState.chatbot.messages.some((message) => message.messageId === messageId && message.answeredBy);
    const isClear = isComplete && others.length === 0 && messageId !== resumedId && !hasFailed;
    if (only && isClear && contacts.every((contact) => isSamePerson(only, contact))) choose(only);
    else onFound?.(found);
  });
  useEffect(() => {
    if (canRead === undefined) return undefined;
    let isCurrent = true;
    dispatch(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Loading }));
    void find().then((candidates) => isCurrent && show(candidates));
    return () => {
      isCurrent = false;
    };
  }, [canRead, dispatch]);
  return items;
};
