import { createLook } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '#transactions/isFixed.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { convertTagsDictionaryToArray } from '#utilities/convertTagsDictionaryToArray.ts';
import { AddTag } from './AddTag.tsx';
import { DetailTag } from './DetailTag.tsx';
import { TagsFrame } from './TagsFrame.tsx';
import { useTagRemoval } from './useTagRemoval.ts';

interface TagsBlockProps {
  transaction?: DmmTransaction;
  /** Their names by id. */
  tags: Readonly<Record<string, string>>;
}

const useHasDivider = createLook({ tvq: true, qx: false });

const Placeholders = () => [104, 80].map((width) => <SkeletonLight key={width} width={width} height={32} borderRadius={12} />);

/** The tags of a transaction; they can be taken off, and others added. */
export const TagsBlock = ({ transaction, tags }: TagsBlockProps) => {
  const showDivider = useHasDivider();
  const { removeTag, leavingTagIds } = useTagRemoval(transaction?.id ?? '');
  const isShort = Boolean(transaction?.tagIds?.length);
  // At other times they would lag behind a page that moves.
  const slide = leavingTagIds.length > 0 ? LinearTransition : undefined;
  if (isExclusionRunning(transaction)) {
    return (
      <TagsFrame showDivider={showDivider}>
        <Placeholders />
      </TagsFrame>
    );
  }
  return (
    <TagsFrame showDivider={showDivider}>
      {convertTagsDictionaryToArray(tags).map(({ id, name }) => (
        <Animated.View key={id} layout={slide} entering={FadeIn} exiting={FadeOut} style={styles.tag}>
          <Animated.View style={leavingTagIds.includes(id) && styles.leaving}>
            <DetailTag tagId={id} tagName={name} isExcludedFromAnalysis={isFixed(transaction)} onDeleteTag={removeTag} />
          </Animated.View>
        </Animated.View>
      ))}
      <Animated.View key={`add ${isShort}`} layout={slide} entering={FadeIn}>
        <AddTag transaction={transaction} shortForm={isShort} />
      </Animated.View>
    </TagsFrame>
  );
};

const styles = StyleSheet.create({ tag: { maxWidth: '100%' }, leaving: { opacity: 0.4 } });
