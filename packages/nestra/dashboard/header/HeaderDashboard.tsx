/*
 * Gives the dashboard a header by brand: a bare back arrow for tvq, and the title, arrow and menu
 * together for qx.
 */
import { Header, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CalloutDashboard } from './CalloutDashboard.tsx';

interface HeaderDashboardProps {
  /** Of the back arrow. */
  onHeaderClick: () => void;
  onPressWalkthrough: () => void;
}

/**
 * Takes no notice of onPressWalkthrough, since for tvq the menu sits in TopContent, below the
 * header.
 */
const HeaderDashboardCore = ({ onHeaderClick }: HeaderDashboardProps) => <Header onPressBack={onHeaderClick} />;

const HeaderDashboardQx = ({ onHeaderClick, onPressWalkthrough }: HeaderDashboardProps) => (
  <Header
    headerTitle={useTranslation().t('nestra.nestra')}
    onPressBack={onHeaderClick}
    endContent={<CalloutDashboard enableWalkthrough={onPressWalkthrough} />}
  />
);

/** Stays at the top of the dashboard. */
export const HeaderDashboard = withMultiApp({ tvq: HeaderDashboardCore, qx: HeaderDashboardQx });
