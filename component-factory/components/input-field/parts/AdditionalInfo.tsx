/*
 * Shows the messages below a field and has its errors announced. The flags pick one list of
 * messages, and each goes to a row that draws strings in the theme's look, with an icon while the
 * field is in error.
 */
import { Box, type BoxProps, Text, useAnnouncement, useSize } from '@component-factory/base';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import type { InputFieldMessage } from '../types.ts';
import { AdditionalInfoIcon } from './AdditionalInfoIcon.tsx';
import { textOf } from './textOf.ts';

/** One message; an element of the caller's is drawn as it is. */
export const AdditionalInfoRow = ({ message }: { message: InputFieldMessage }) => {
  const { themeSnapshot, flags } = useInputFieldContext();
  const { size, color } = themeSnapshot;
  // The same measure as the icon's box, so a short line is as tall without the icon as with it.
  const minHeight = useSize()(size.additionalInfoIconSize).container;
  if (typeof message !== 'string') return message;
  return (
    <Box styles={{ alignItems: 'flex-start' }}>
      {flags.isError && <AdditionalInfoIcon {...themeSnapshot} />}
      <Text
        appearance={size.additionalInfoTextAppearance}
        lineHeight={1.2}
        styles={{ color: color.additionalInfoColor, minHeight, flexShrink: 1 }}
      >
        {message}
      </Text>
    </Box>
  );
};

/** The messages under the field: its errors, else its notes. */
export const AdditionalInfo = ({ container }: { container?: BoxProps }) => {
  const { props, flags } = useInputFieldContext();
  // Errors and notes are never mixed: in an error state the notes stay hidden even if there is no
  // error text.
  const messages = flags.isError ? props.errorMessage : props.infoMessage;
  // Stands above the return because hooks must run on every render; without an error to tell it
  // gets undefined.
  useAnnouncement(flags.isError && !flags.isReadonly ? textOf(messages) : undefined);
  // A read-only field shows no messages, errors included.
  if (messages.length === 0 || flags.isReadonly) return null;
  return (
    <Box
      {...container}
      {...(flags.isError && { accessibility: { accessibilityRole: 'alert' }, native: { accessibilityLiveRegion: 'polite' } })}
      styles={{ flexDirection: 'column', flexShrink: 1, gap: 4, ...container?.styles }}
    >
      {messages.map((message, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a message may come twice
        <AdditionalInfoRow key={index} message={message} />
      ))}
    </Box>
  );
};
