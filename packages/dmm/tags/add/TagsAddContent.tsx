import { Box } from '@component-factory/base';
import { AlertSimple, Typography } from '@component-factory/components';
import { ConfirmationOperation } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { without } from 'es-toolkit';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import { MAX_TAGS_PER_TRANSACTION } from '#constants/limits.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { SingleTag } from '#transactions/filters/tags/SingleTag.tsx';
import { areAllItemsEqual } from '#utilities/areAllItemsEqual.ts';
import { CreateTagChip } from './CreateTagChip.tsx';
import { useMaximumWarning } from './useMaximumWarning.ts';
import { useSaveTags } from './useSaveTags.ts';
import { useTagChoice } from './useTagChoice.ts';

interface TagsAddContentProps {
  transactions: readonly DmmTransaction[];
  /** The tags are taken off. */
  removeTags: boolean;
  /** Of the tags that the customer has created here. */
  createdNames: readonly string[];
  /** Another tag is on its way. */
  isTagLoading: boolean;
  handleCreateTag: () => void;
}

/** Chooses among the customer's tags. */
export const TagsAddContent = ({ transactions, removeTags, createdNames, isTagLoading, handleCreateTag }: TagsAddContentProps) => {
  const { t } = useTranslation();
  const typography = useGetMappingTypography();
  const { tagIds, selectedIds, choose, count, room, createdIds } = useTagChoice({ transactions, removeTags, createdNames });
  const { save, isSaving } = useSaveTags({ transactions, removeTags, onSaved: () => choose([]) });
  const warning = useMaximumWarning(transactions);
  /** Taps in a row that found no room: each is told anew. */
  const [nRefused, setNRefused] = useState(0);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (createdIds.length > 0) scroller.current?.scrollToEnd({ animated: true });
  }, [createdIds]);

  const press = (tagId: string) => {
    const isSelected = selectedIds.includes(tagId);
    const canChange = isSelected || room > 0;
    setNRefused(canChange ? 0 : nRefused + 1);
    if (canChange) choose(isSelected ? without(selectedIds, tagId) : [...selectedIds, tagId]);
  };
  const hasCounter = !removeTags && areAllItemsEqual(transactions.map((transaction) => transaction.tagIds?.length ?? 0));
  return (
    <View style={styles.area}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's7', pb: 's5', gap: 's3' }}>
        <Typography appearance={typography['subtitle-100-04']}>
          {t(`DMM.tags.${removeTags ? 'removeTagsTitle' : 'addTagsTitle'}`)}
        </Typography>
        {hasCounter && (
          <Typography appearance={typography['body-75-02-2']}>
            {count}/{MAX_TAGS_PER_TRANSACTION}
          </Typography>
        )}
      </Box>
      <ScrollView ref={scroller} contentContainerStyle={styles.chips}>
        {tagIds.map((tagId) => (
          <SingleTag key={tagId} tagId={tagId} isSelected={selectedIds.includes(tagId)} handlePressTag={press} />
        ))}
        {isTagLoading && (
          <Box sx={{ pv: 6 }}>
            <SkeletonLight width={72} height={32} borderRadius={16} />
          </Box>
        )}
        {!removeTags && <CreateTagChip handleCreateTag={handleCreateTag} />}
      </ScrollView>
      <FooterButtons
        primaryButton={{
          label: t('DMM.tags.confirm'),
          isButtonDisabled: selectedIds.length === 0 || room < 0,
          operationStatus: isSaving ? ConfirmationOperation.loading : undefined,
          onPress: () => save(selectedIds),
        }}
      />
      {nRefused > 0 && (
        <View key={nRefused} style={styles.warning}>
          <AlertSimple severity="warning" text={warning} onPressClose={() => setNRefused(0)} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, paddingHorizontal: 24, paddingBottom: 180 },
  warning: { position: 'absolute', bottom: 82, width: '100%', paddingHorizontal: 16 },
});
