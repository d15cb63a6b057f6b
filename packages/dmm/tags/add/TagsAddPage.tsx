import { Box, UNREACHABLE, useScreenDimensions } from '@component-factory/base';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { type DrawerHandle, usePreventBack } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { RequestState } from '#constants/RequestState.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import { selectTransactionsEntireState } from '#state/transactions/selectors.ts';
import { EditTransactionsContainer } from '#transaction-edit/EditTransactionsContainer.tsx';
import { TransactionOperationBase } from '#transaction-edit/TransactionOperationBase.tsx';
import { useBackToSelection } from '#transaction-edit/useBackToSelection.ts';
import { useEditedTransactions } from '#transaction-edit/useEditedTransactions.ts';
import { CreateTagDrawer } from '../create/CreateTagDrawer.tsx';
import { TagsArea } from '../TagsArea.tsx';
import { TagsFailure } from '../TagsFailure.tsx';
import { useAwaitedChange } from '../useAwaitedChange.ts';
import { LoadingOverlay, selectIsHostWaiting } from './LoadingOverlay.tsx';
import { TagsAddContent } from './TagsAddContent.tsx';
import { TagsAddSkeleton } from './TagsAddSkeleton.tsx';

/** A phone on its side: the card of the transactions would leave no room for tags. */
const LOW = 480;

/** Adds tags to transactions, or takes them off. The host can open it for one transaction, which is then read first. */
export const TagsAddPage = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { transactions: given, remove = false, initialContext } = useRouteDMM<typeof DMMPaths.DMM_ADD_TAGS>().params ?? {};
  const openedIds = initialContext ? [initialContext.transactionId] : given?.map(({ id }) => id);
  const { transactions, transactionIds, showMulticard } = useEditedTransactions(openedIds);
  const hasFailed = useSelector(selectTransactionsEntireState).statusGetUserTransactionsById === RequestState.ERROR;
  const drawer = useRef<DrawerHandle>(null);
  const { isAwaited: isTagLoading, awaitChange } = useAwaitedChange();
  const [createdNames, setCreatedNames] = useState<readonly string[]>([]);
  const isLow = useScreenDimensions().height < LOW;
  const goBackToSelection = useBackToSelection();
  const isHeld = useSelector(selectIsHostWaiting);
  const leave = () => {
    if (isHeld) return;
    if (initialContext) NativeBridgeNavigation.dismiss();
    else goBackToSelection();
  };
  usePreventBack({ onBackAction: leave });

  const openDrawer = () => drawer.current?.show();
  const awaitTag = (correlationId: string, tagName: string) => {
    awaitChange(correlationId);
    setCreatedNames((names) => [...names, tagName]);
  };
  const body = () => {
    if (!initialContext || transactions.length > 0) {
      return (
        <TagsArea skeleton={<TagsAddSkeleton />} isTagLoading={isTagLoading} onOpenCreateTagDrawer={openDrawer}>
          <TagsAddContent
            transactions={transactions}
            removeTags={remove}
            createdNames={createdNames}
            isTagLoading={isTagLoading}
            handleCreateTag={openDrawer}
          />
        </TagsArea>
      );
    }
    if (!hasFailed) return <TagsAddSkeleton />;
    return <TagsFailure onRetry={() => dispatch(DMMActions.tags.setupAssignTagsRequest(initialContext))} />;
  };
  const headerProps = { title: t(remove ? 'DMM.tags.removeTags' : 'DMM.tags.addTags'), onPressLeft: leave };
  return (
    <EditTransactionsContainer disableSafeAreaBottom>
      <View style={!isHeld && styles.aboveLayer}>
        {isLow ? (
          <HeaderBase iconLeft {...headerProps} />
        ) : (
          <TransactionOperationBase headerProps={headerProps} transactionIds={transactionIds} showMulticard={showMulticard} />
        )}
      </View>
      <Box styles={{ flexDirection: 'column', flex: 1 }} sx={{ bg: 'color_01.50' }} native={isHeld ? UNREACHABLE : undefined}>
        {body()}
      </Box>
      <LoadingOverlay />
      <CreateTagDrawer drawerRef={drawer} onTagLoading={awaitTag} />
    </EditTransactionsContainer>
  );
};

const styles = StyleSheet.create({ aboveLayer: { zIndex: 2 } });
