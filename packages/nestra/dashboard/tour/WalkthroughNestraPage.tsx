/*
 * Draws a copy of the dashboard for the guided tour, with sample vaults in place of the customer's
 * own. One hook makes the pieces that the tour explains, each an element with a ref to the box
 * around it. The page places them in its layout, and the same pieces go to useDashboardTour, which
 * so knows both what to show and where it stands. Account selector and total come from the real
 * components, with the customer's privacy setting.
 */
import { Box, type BoxHandle, useThemeName } from '@component-factory/base';
import { ContainerWhiteGrow, createLook, usePrivacy } from '@vantor/core/screen-kit';
import { Still } from '@vantor/core/widgets/walkthrough';
import { noop } from 'es-toolkit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { SelectorAccount } from '#accounts/selector/SelectorAccount.tsx';
import type { NestraAccount, Vault } from '#records/types.ts';
import { selectSelectedAccount } from '#state/selectors.ts';
import { TotalBalance } from '../balance/TotalBalance.tsx';
import { ButtonExpanded } from '../create/ButtonExpanded.tsx';
import { CreateButton } from '../create/CreateButton.tsx';
import { Compartment } from '../vaults/Compartment.tsx';
import { getVaults } from './getVaults.ts';
import { type TourPieces, useDashboardTour } from './useDashboardTour.tsx';
import { WalkthroughHeader } from './WalkthroughHeader.tsx';

const useAlignment = createLook({ tvq: 'flex-start', qx: 'center' } as const);

/**
 * Calls hooks while it builds the result, one ref for each piece, so it must run on every render
 * and without conditions.
 */
const usePieces = ({ vaults }: NestraAccount, privacy: boolean): TourPieces => {
  const { language } = useTranslation().i18n;
  // The order of the pair counts: money box first, emergency fund second. Swapped, each tile would
  // stand under the other's explanation.
  const [moneyBox, emergencyFund] = getVaults(language, vaults, useThemeName());
  const tile = (id: string, vault: Vault) => <Compartment id={id} vault={vault} privacy={privacy} disabledOnPress />;
  // The piece for creating a vault has the bare button as its element, while its ref goes to the
  // container of the ButtonExpanded that the page draws.
  return {
    emergencyFund: { element: tile('nestra-tour-emergency-fund', emergencyFund), boxRef: useRef<BoxHandle>(null) },
    createVault: { element: <CreateButton />, boxRef: useRef<BoxHandle>(null) },
    moneyBox: { element: tile('nestra-tour-money-box', moneyBox), boxRef: useRef<BoxHandle>(null) },
    settings: { element: <WalkthroughHeader />, boxRef: useRef<BoxHandle>(null) },
  };
};

/** The dashboard as the tour shows it: with the two vaults that every customer has. */
const Tour = ({ account }: { account: NestraAccount }) => {
  // The same value goes to the tiles, the selector and the total, so amounts are hidden in all of
  // them or in none.
  const { localPrivacy } = usePrivacy();
  const alignItems = useAlignment();
  const { emergencyFund, createVault, moneyBox, settings } = usePieces(account, localPrivacy);
  // Gets the very refs that are attached below; a ref left off its box would stay null.
  useDashboardTour({ emergencyFund, createVault, moneyBox, settings });
  return (
    <ContainerWhiteGrow>
      <Still style={styles.page}>
        <Box ref={settings.boxRef}>{settings.element}</Box>
        <ScrollView bounces={false} nestedScrollEnabled contentInsetAdjustmentBehavior="never" contentContainerStyle={styles.content}>
          <Box styles={{ flexDirection: 'column', alignItems }} sx={{ ph: 's6', gap: 's4', mb: 's4' }}>
            <SelectorAccount privacy={localPrivacy} />
            <TotalBalance localPrivacy={localPrivacy} handleOnPrivacyChange={noop} />
          </Box>
          <Box styles={{ justifyContent: 'space-evenly' }} sx={{ mt: 's4' }}>
            <Box ref={moneyBox.boxRef}>{moneyBox.element}</Box>
            <Box ref={emergencyFund.boxRef}>{emergencyFund.element}</Box>
          </Box>
        </ScrollView>
        <ButtonExpanded boxRefContainer={createVault.boxRef} disablePress />
      </Still>
    </ContainerWhiteGrow>
  );
};

/** Shows how the savings vaults work. */
export const WalkthroughNestraPage = () => {
  const account = useSelector(selectSelectedAccount);
  // The check stands outside Tour, so that the hooks in there can count on an account and aren't
  // called conditionally. Without a selected account the page is empty.
  return account ? <Tour account={account} /> : null;
};

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1, paddingBottom: 300 } });
