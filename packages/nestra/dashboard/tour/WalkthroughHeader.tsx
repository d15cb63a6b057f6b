/*
 * Rebuilds the top of the dashboard for the tour, from the same title, menu and header that the
 * real page uses. The callbacks do nothing, so the back arrow doesn't leave the page and the
 * menu's tour entry doesn't start a second tour.
 */
import { Box } from '@component-factory/base';
import { withMultiApp } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { CalloutDashboard } from '../header/CalloutDashboard.tsx';
import { HeaderDashboard } from '../header/HeaderDashboard.tsx';
import { TitleNestra } from '../header/TitleNestra.tsx';

/**
 * The menu is disabled as well, so a press on it neither opens it nor reports a view.
 */
const WalkthroughHeaderTvq = () => (
  <Box styles={{ width: '100%', alignItems: 'center', justifyContent: 'space-between' }} sx={{ bg: 'white', ph: 'xSmall' }}>
    <TitleNestra />
    <Box sx={{ bg: 'color_01.50', br: 'xxSmall', p: 'nano' }}>
      <CalloutDashboard enableWalkthrough={noop} disabled />
    </Box>
  </Box>
);

const WalkthroughHeaderQx = () => (
  <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ bg: 'white', pt: 'xSmall' }}>
    <HeaderDashboard onHeaderClick={noop} onPressWalkthrough={noop} />
  </Box>
);

/** The dashboard's title and menu, on a ground of their own. */
export const WalkthroughHeader = withMultiApp({ tvq: WalkthroughHeaderTvq, qx: WalkthroughHeaderQx });
