import { Box, Image } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ButtonsGrid } from '@vantor/chatbot/components/ButtonsGrid.tsx';
import { ChipAnimate } from '@vantor/chatbot/components/ChipAnimate.tsx';
import { getCategoryIcon } from '@vantor/chatbot/components/getCategoryIcon.tsx';
import { noop } from 'es-toolkit';

const CODES = Array.from({ length: 16 }, (_, code) => code);
const chips = (count: number) =>
  CODES.slice(0, count).map((code) => (
    <ChipAnimate key={code} animated renderDelay={100 * code} appearance="primary" label={`Resposta ${code + 1}`} onPress={noop} />
  ));

/** The pictures of movements in the conversation, and the chips below a message. */
export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 16 }}>
    <Box styles={{ flexWrap: 'wrap', gap: 16 }}>
      {CODES.map((code) => (
        <Box key={code} styles={{ flexDirection: 'column', alignItems: 'center' }}>
          <Image {...getCategoryIcon(code)} svgProps={{ width: 40, height: 40 }} />
          <Typography appearance="microcopy-100-02">{code}</Typography>
        </Box>
      ))}
    </Box>
    {[3, 6, 9].map((count) => (
      <ButtonsGrid key={count} buttons={chips(count)} />
    ))}
  </Box>
);
