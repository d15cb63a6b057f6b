import { Box } from '@component-factory/base';
import { Typography, type TypographyProps } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';

interface ChatMinorMessageProps {
  items: readonly { text?: string }[];
}

const Notes = ({ items, ...look }: ChatMinorMessageProps & Omit<TypographyProps, 'children'>) =>
  items.map(({ text }, index) => (
    // oxlint-disable-next-line react/no-array-index-key -- notes never change
    <Box key={index} sx={{ pt: 's3', pb: 's6' }} styles={{ width: '100%', justifyContent: 'center' }}>
      <Typography {...look} textAlign="center">
        {text}
      </Typography>
    </Box>
  ));

const ChatMinorMessageTvq = (props: ChatMinorMessageProps) => <Notes {...props} appearance="microcopy-100-03" />;
const ChatMinorMessageQx = (props: ChatMinorMessageProps) => (
  <Notes {...props} appearance="microcopy-75-02" sx={{ color: 'color_01.200' }} alternativeStyleProperties={{ letterSpacing: 0.2 }} />
);

/** Small notes between the messages, such as the day. */
export const ChatMinorMessage = withMultiApp({ tvq: ChatMinorMessageTvq, qx: ChatMinorMessageQx });
