import { difference } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getAllTags } from '#state/tags/selectors.ts';
import { convertTagsDictionaryToArray } from '#utilities/convertTagsDictionaryToArray.ts';

/** The ids of tags, given as names by id, in the order of their names. What comes while they are shown comes last, and none leaves but a deleted one. */
export const useShownTags = (tags: Readonly<Record<string, string>>): string[] => {
  const existing = useSelector(getAllTags);
  const [ids, setIds] = useState(() => convertTagsDictionaryToArray(tags).map(({ id }) => id));
  const added = difference(Object.keys(tags), ids);
  if (added.length > 0) setIds([...ids, ...added]);
  return ids.filter((id) => id in existing);
};
