import { useState } from 'react';

/** What was heard last: the words up to a pause as they are certain, or those after it as they come. */
export const useTranscript = (result: string, partialResult: string): string => {
  const [latest, setLatest] = useState({ result, partialResult, text: '' });
  if (latest.result === result && latest.partialResult === partialResult) return latest.text;
  const text = latest.result === result ? partialResult : result;
  setLatest({ result, partialResult, text });
  return text;
};
