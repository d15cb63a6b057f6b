import { Box } from '@component-factory/base';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrow, createLook, usePrivacy } from '@vantor/core/screen-kit';
import { useParentScrollView } from '@vantor/core/widgets';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { SelectorAccount } from '#accounts/selector/SelectorAccount.tsx';
import { BlockingReason } from '#enums/BlockingReason.ts';
import { VisualizationProfile } from '#notices/VisualizationProfile.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { UnsureNotice } from '#vault-changes/UnsureNotice.tsx';
import { TotalBalance } from './balance/TotalBalance.tsx';
import { CompletedGoalModal } from './completed-goals/CompletedGoalModal.tsx';
import { ButtonExpanded } from './create/ButtonExpanded.tsx';
import { useFoldWhileScrolling } from './create/useFoldWhileScrolling';
import type { ButtonExpandedHandle } from './create/useExpansion.ts';
import { HeaderDashboard } from './header/HeaderDashboard.tsx';
import { TopContent } from './header/TopContent.tsx';
import { useDashboard } from './useDashboard.ts';
import { Compartments } from './vaults/Compartments.tsx';

/** Below the first brand's title. */
const useAlignment = createLook({ tvq: 'flex-start', qx: 'center' } as const);

const Dashboard = ({ isLoaded }: { isLoaded: boolean }) => {
  const { navigate } = useNestraNavigation();
  const { localPrivacy, handlePrivacyChange } = usePrivacy();
  const alignItems = useAlignment();
  const scroll = useParentScrollView();
  const createButton = useRef<ButtonExpandedHandle>(null);
  const fold = useFoldWhileScrolling(createButton);
  const openWalkthrough = () => navigate(NestraPaths.NESTRA_WALKTHROUGH);
  return (
    <ContainerWhiteGrow>
      <HeaderDashboard onHeaderClick={() => NativeBridgeNavigation.dismiss()} onPressWalkthrough={openWalkthrough} />
      <Animated.ScrollView
        ref={scroll.scrollView}
        bounces={false}
        nestedScrollEnabled
        contentInsetAdjustmentBehavior="never"
        scrollEventThrottle={16}
        {...fold}
        onLayout={({ nativeEvent }) => scroll.scrollHeight.set(nativeEvent.layout.height)}
        contentContainerStyle={styles.content}
      >
        <TopContent onPressWalkthrough={openWalkthrough} />
        <Box styles={{ flexDirection: 'column', alignItems }} sx={{ ph: 's6', gap: 's4', mb: 's4' }}>
          <SelectorAccount privacy={localPrivacy} />
          <TotalBalance localPrivacy={localPrivacy} handleOnPrivacyChange={handlePrivacyChange} />
        </Box>
        <UnsureNotice />
        <Compartments privacy={localPrivacy} parentScrollView={scroll} />
      </Animated.ScrollView>
      <ButtonExpanded buttonExpandedRef={createButton} />
      <CompletedGoalModal isDashboardLoaded={isLoaded} />
    </ContainerWhiteGrow>
  );
};

/** Whether the global loader has left the page since it was opened. What stands there stays, whatever is loaded later. */
const useWasUncovered = () => {
  const isCovered = useSelector(({ appState }: NestraRootState) => appState.interface.loading > 0);
  const [wasUncovered, setWasUncovered] = useState(!isCovered);
  if (!isCovered && !wasUncovered) setWasUncovered(true);
  return wasUncovered;
};

/** The first page of the savings vaults: those of one account. */
export const DashboardPage = () => {
  const isLoaded = useDashboard();
  const wasUncovered = useWasUncovered();
  const isUnderAge = useSelector(({ appState }: NestraRootState) =>
    appState.nestra.initialInformation?.blockingReasons.includes(BlockingReason.UnderAge),
  );
  if (!wasUncovered) return <ContainerWhiteGrow />;
  return isUnderAge ? <VisualizationProfile /> : <Dashboard isLoaded={isLoaded} />;
};

// The last vaults can be scrolled out from under the button.
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 96 } });
