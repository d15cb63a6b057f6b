import { Box, useAnnouncement } from '@component-factory/base';
import { ComposableTypography, Link } from '@component-factory/components';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import type { AuthenticatorLayout, LabelledAction } from './types.ts';
import { useArrangement } from './useArrangement.ts';

export type NoteProps = {
  text: string;
  /** Read aloud when it comes. */
  isNews?: boolean;
  link?: LabelledAction;
};

/** What stands under a code, and the link after it. */
export const Note = ({ text, isNews = false, link, ...layout }: NoteProps & AuthenticatorLayout) => {
  const theme = useAuthenticatorBlockTheme();
  const { isBeside, isDrawer, across } = useArrangement(layout);
  const isColumn = isBeside && isDrawer;
  useAnnouncement(isNews ? text : undefined);
  const words = <ComposableTypography text={isBeside ? text : text.replace('<br/>', '')} {...theme.note} />;
  return (
    <Box
      styles={{
        flexWrap: 'wrap',
        justifyContent: 'center',
        ...(isColumn ? { flexDirection: 'column', alignSelf: 'flex-end' } : { alignItems: 'center', alignSelf: across }),
      }}
      sx={theme.layoutPropertiesNoteBase}
    >
      {!isNews && words}
      <Box native={{ accessibilityLiveRegion: 'polite' }}>{isNews && words}</Box>
      {link && (
        <Box sx={{ ml: isColumn ? undefined : 'nano' }}>
          <Link {...theme.noteLink} middleContent={link.label} disabled={link.disabled} onPress={link.onPress} />
        </Box>
      )}
    </Box>
  );
};
