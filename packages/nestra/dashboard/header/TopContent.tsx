/*
 * Puts the title and the menu side by side in the page for tvq. For qx it draws nothing, because
 * HeaderDashboard has both there, and a second menu would appear otherwise.
 */
import { Box } from '@component-factory/base';
import { withMultiApp } from '@vantor/core/screen-kit';
import { CalloutDashboard } from './CalloutDashboard.tsx';
import { TitleNestra } from './TitleNestra.tsx';

interface TopContentProps {
  onPressWalkthrough: () => void;
}

const TopContentTvq = ({ onPressWalkthrough }: TopContentProps) => (
  <Box styles={{ width: '100%', alignItems: 'center', justifyContent: 'space-between' }} sx={{ ph: 's6' }}>
    <TitleNestra />
    <CalloutDashboard enableWalkthrough={onPressWalkthrough} />
  </Box>
);

/** The title and the menu, where they aren't in the header. */
export const TopContent = withMultiApp<TopContentProps>({ tvq: TopContentTvq, qx: () => null });
