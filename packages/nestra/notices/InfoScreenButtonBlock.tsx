import { Box } from '@component-factory/base';
import { ContinueButton } from '@vantor/core/screen-kit';
import { HelpLink } from './HelpLink.tsx';

interface InfoScreenButtonBlockProps {
  /** On the button. */
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

/** The way on at the bottom of a page, below the way to help. It takes the height that the page leaves. */
export const InfoScreenButtonBlock = ({ text, onPress, disabled }: InfoScreenButtonBlockProps) => (
  <Box styles={{ flexGrow: 1, width: '100%', alignItems: 'flex-end' }}>
    <Box styles={{ width: '100%', flexDirection: 'column' }} sx={{ pt: 's7' }}>
      <HelpLink />
      <ContinueButton button={{ children: text, onPress, disabled }} />
    </Box>
  </Box>
);
