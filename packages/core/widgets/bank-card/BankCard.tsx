import { Box, Image, type ImageSource, Spacer, type StyleRecord } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';

export type BankCardProps = {
  /** The card's picture. */
  background?: ImageSource;
  content?: {
    name?: string;
    /** Without it nothing is written on the card. */
    amount?: { value: number; suffix?: string; signed?: boolean };
    date?: string;
    cardNumber?: string;
    /** Laid over the styles of the texts' column. */
    customStyles?: StyleRecord;
  };
};

const CARD = { width: 250, height: 158, position: 'relative' } as const;
const FULL = { width: '100%', height: '100%' } as const;
const TEXTS = { width: '100%', zIndex: 2, flexDirection: 'column', padding: '48px 16px 8px' } as const;

/** A payment card with its balance. */
export const BankCard = ({ background, content }: BankCardProps) => (
  <Box styles={CARD}>
    <Box styles={{ ...FULL, position: 'absolute' }}>
      <Image source={background} styles={FULL} svgProps={FULL} />
    </Box>
    {content?.amount && (
      <Box styles={{ ...TEXTS, ...content.customStyles }}>
        <Typography appearance="microcopy-100-01" colorsLevel="backDarkPrimary" textCase="upper" numberOfLines={1}>
          {content.name}
        </Typography>
        <Spacer vertical="s4" />
        <TextBlock
          variant="dark"
          content={{
            type: 'values',
            size: 'xSmall',
            floatValue: content.amount.value,
            suffix: content.amount.suffix,
            signed: content.amount.signed,
          }}
        />
        <Spacer vertical="s6" />
        <TextBlock variant="dark" content={{ type: 'dateTime', size: 'xxxSmall', text: content.date ?? '' }} />
        <Spacer vertical="s4" />
        <Typography appearance="body-100-03" colorsLevel="backDarkPrimary">
          {content.cardNumber}
        </Typography>
      </Box>
    )}
  </Box>
);
