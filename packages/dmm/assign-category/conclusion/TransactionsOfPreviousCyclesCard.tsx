/*
 * Shows how many transactions of other cycles have no category, next to a picture and a button
 * that calls the given handler. The count picks the singular or plural text, and the look decides
 * the typography and the kind of button. The card neither counts nor navigates by itself; both are
 * left to the page that draws it.
 */
import { Box, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Button, type ButtonProps, ComposableTypography, ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { ShadowCard } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { PreviousTransactionsPicture } from './PreviousTransactionsPicture.tsx';

interface TransactionsOfPreviousCyclesCardProps {
  /**
   * Expected to be above zero: the conclusion page doesn't draw the card otherwise.
   */
  nrOfUncategorizedTransactions: number;
  onPress: () => void;
}

interface Look {
  text: TypographyAppearance;
  /**
   * Left undefined, it leaves the choice to the button's own default.
   */
  button?: ButtonProps['appearance'];
  /** Unless it is the button's own. */
  label?: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
}

/**
 * One look sets the label's typography and keeps the default button; the other does the reverse
 * and passes the label as plain text.
 */
const useLook = createLook<Look>({
  tvq: { text: 'body-100-02', label: { appearance: 'microcopy-100-07', colorToken: 'primary-dark' } },
  qx: { text: 'body-100-01', button: 'outline' },
});

/**
 * Shared start of the keys for the button and both texts, which therefore have to stay under one
 * node in the translations.
 */
const KEYS = 'DMM.uncategorizedTransactionsSelection';

/** Tells of transactions without a category in other cycles, and leads to them. */
export const TransactionsOfPreviousCyclesCard = ({
  nrOfUncategorizedTransactions: count,
  onPress,
}: TransactionsOfPreviousCyclesCardProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const label = t(`${KEYS}.categorizeButton`);
  // The typography for the parts of the text inside b tags; the rest keeps the look's own.
  const { 'subtitle-100-04': bold } = useGetMappingTypography();
  // A count of 1 takes the singular key and 2 the plural one. The number is handed over in both
  // cases, so either text may show it.
  const text = t(`${KEYS}.cardWithUncategorizedTransactions${count > 1 ? 'Plural' : 'Singular'}`, { nTransactions: count });
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ pb: 's11' }}>
      <ShadowCard style={styles.card}>
        <Box sx={{ ph: 's6', pt: 's8' }}>
          <ComposedElement size="xLarge" icon={{ source: PreviousTransactionsPicture, svgProps: { fill: 'transparent' } }} />
        </Box>
        <Box styles={{ flexDirection: 'column', alignItems: 'flex-start', flex: 1 }} sx={{ pv: 's8', pr: 's6', gap: 's6' }}>
          <ComposableTypography
            text={text}
            textAlign="start"
            baseProps={{ appearance: look.text }}
            tags={{ b: { appearance: bold, lineHeight: 'distant' } }}
          />
          <Button size="small" appearance={look.button} onPress={onPress}>
            {look.label ? <Typography {...look.label}>{label}</Typography> : label}
          </Button>
        </Box>
      </ShadowCard>
    </Box>
  );
};

const styles = StyleSheet.create({
  card: { width: '96%', flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: 'white' },
});
