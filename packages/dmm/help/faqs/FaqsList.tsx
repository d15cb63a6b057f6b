import type { RawId } from '@vantor/core/answers';
import { useState } from 'react';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import type { DmmFaqEntry } from '#state/faqs/types.ts';
import { FaqsSearchItem } from './FaqsSearchItem.tsx';

const events = DmmFirebaseActionEventsCreators.faqs;

/** Questions, of which one at a time is open. In another list none is. */
export const FaqsList = ({ filteredFaqs }: { filteredFaqs: readonly DmmFaqEntry[] }) => {
  const [opened, setOpened] = useState<{ idNumber: RawId; list: readonly DmmFaqEntry[] }>();
  const openId = opened?.list === filteredFaqs ? opened.idNumber : undefined;

  const toggle = (idNumber: RawId) => {
    if (idNumber === openId) events.close();
    else events.open();
    setOpened(idNumber === openId ? undefined : { idNumber, list: filteredFaqs });
  };
  return filteredFaqs.map((item) => (
    <FaqsSearchItem
      key={`faq-${item.idNumber}`}
      item={item}
      isExpanded={item.idNumber === openId}
      onPress={() => toggle(item.idNumber)}
      hasDivider={item !== filteredFaqs.at(-1)}
    />
  ));
};
