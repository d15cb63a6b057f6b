import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { Plus } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, type DrawerHandle } from '@vantor/core/screen-kit';
import { isEmptyObject } from 'es-toolkit';
import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { getAllTags } from '#state/tags/selectors.ts';
import { CreateTagDrawer } from '../create/CreateTagDrawer.tsx';
import { TagsArea } from '../TagsArea.tsx';
import { useAwaitedChange } from '../useAwaitedChange.ts';
import { TagsEditList } from './TagsEditList.tsx';
import { TagsEditSkeleton } from './TagsEditSkeleton.tsx';

/** The customer's tags: to rename, to delete and to create. */
export const TagsEditPage = () => {
  const { t } = useTranslation();
  const drawer = useRef<DrawerHandle>(null);
  const { isAwaited: isTagLoading, awaitChange } = useAwaitedChange();
  const hasTags = !isEmptyObject(useSelector(getAllTags));
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.editTags(), []));

  const openDrawer = () => {
    DmmFirebaseActionEventsCreators.editTags.createTag();
    drawer.current?.show();
    DmmFirebaseScreenEventsCreators.createTag();
  };
  return (
    <ContainerWhiteGrow>
      <HeaderBase
        iconLeft
        title={t('DMM.tags.editTags')}
        contentRight={
          (hasTags || isTagLoading) && (
            <Button size="small" appearance="outline" leftIcon={{ source: Plus.Outline }} onPress={openDrawer}>
              {t('DMM.tags.create')}
            </Button>
          )
        }
      />
      <TagsArea
        isTagLoading={isTagLoading}
        onOpenCreateTagDrawer={openDrawer}
        skeleton={
          <Box styles={{ flex: 1, flexDirection: 'column', justifyContent: 'center' }} sx={{ ph: 's7' }}>
            <TagsEditSkeleton />
          </Box>
        }
      >
        <TagsEditList isTagLoading={isTagLoading} />
      </TagsArea>
      <CreateTagDrawer drawerRef={drawer} onTagLoading={awaitChange} />
    </ContainerWhiteGrow>
  );
};
