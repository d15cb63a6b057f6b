/*
 * Draws the errors or the notes under an input, never both, and has errors announced. Whether
 * there is an error follows from the length of `errorMessage` alone, and that choice then decides
 * the messages, the colours, the icon and the accessibility role. Texts are styled here, while
 * elements are drawn as they come.
 */
import { Box, Text, useAnnouncement, useSize } from '@component-factory/base';
import { Fragment, type ReactElement } from 'react';
import { InputFieldTheme } from '#input-field/index.ts';
import { AdditionalInfoIcon } from '#input-field/parts/AdditionalInfoIcon.tsx';
import { textOf } from '#input-field/parts/textOf.ts';

export type AdditionalInfoProps = {
  /** Shown in place of the notes. */
  errorMessage?: readonly (string | ReactElement)[];
  infoMessage?: readonly (string | ReactElement)[];
};

/**
 * One shared list for both defaults, so a missing property gives the same reference at every
 * drawing.
 */
const NOTHING: readonly string[] = [];

/** The messages under an input, with one icon for all its errors. */
export const AdditionalInfo = ({ errorMessage = NOTHING, infoMessage = NOTHING }: AdditionalInfoProps) => {
  const isError = errorMessage.length > 0;
  // An empty error list lets the notes through; a single error hides all of them.
  const messages = isError ? errorMessage : infoMessage;
  // The size is fixed, so messages look alike whatever the size of the input above.
  const look = InputFieldTheme.useInputFieldTheme()({ size: 'xxLarge', isError });
  const { size, color } = look;
  const minHeight = useSize()(size.additionalInfoIconSize).container;
  // Notes are not announced: the hook gets undefined for them. It must stay above the early
  // return, as React needs the same hooks to run at every drawing.
  useAnnouncement(isError ? textOf(messages) : undefined);
  if (messages.length === 0) return null;

  return (
    <Box
      {...(isError && { accessibility: { accessibilityRole: 'alert' }, native: { accessibilityLiveRegion: 'polite' } })}
      styles={{ flex: 1, alignItems: 'center' }}
      sx={{ mv: size.additionalInfoMarginVertical }}
    >
      {isError && <AdditionalInfoIcon {...look} />}
      <Box styles={{ flex: 1, flexDirection: 'column', justifyContent: 'center' }}>
        {messages.map((message, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a message may come twice
          <Fragment key={index}>
            {message && typeof message === 'string' ? (
              <Text
                appearance={size.additionalInfoTextAppearance}
                lineHeight={1.2}
                styles={{ color: color.additionalInfoColor, minHeight }}
              >
                {message}
              </Text>
            ) : (
              message
            )}
          </Fragment>
        ))}
      </Box>
    </Box>
  );
};
