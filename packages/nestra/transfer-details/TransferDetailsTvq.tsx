import { Box } from '@component-factory/base';
import { ComposedElement, DividerLine, TextBlock, Typography, TypographyRow } from '@component-factory/components';
import { Nestra, Rules, TransferAccount } from '@component-factory/icons/aurelle';
import { type DrawerHandle, Header, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import { Fragment, type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import type { EventType } from '#enums/EventType.ts';
import type { VaultEvent } from '#records/types.ts';
import { scheduledTransfers, transfersBetweenVaults } from '#vault/events/eventGroups.ts';
import { signOf } from '#vault/events/signOf.ts';
import { DatesDrawer, QUESTION_MARK } from './DatesDrawer.tsx';
import { getFieldGroups } from './getFieldGroups.ts';
import { type TransferInformation, useTransferInformation } from './useTransferInformation.ts';

const SHADE = ['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0)'];
/** How high the dates and the question below them become, where the screen has room. */
const FIELDS = 230;
const QUESTION = 48;

const getIcon = (type: EventType) => {
  if (scheduledTransfers.has(type)) return Rules.Outline;
  return transfersBetweenVaults.has(type) ? Nestra.Outline : TransferAccount.Outline;
};

interface CardProps {
  fields: (keyof TransferInformation)[];
  information: TransferInformation;
  /** Stands below the fields, which then have more room. */
  children?: ReactNode;
}

const Card = ({ fields, information, children }: CardProps) => {
  const { t } = useTranslation();
  const { colorPalette } = useDesignSystemTheme();
  return (
    <ShadowCard style={[{ backgroundColor: colorPalette.color_01[70] }, children ? styles.roomy : undefined]}>
      <Box
        styles={{ flexGrow: 1, maxHeight: children ? FIELDS : undefined, flexDirection: 'column', justifyContent: 'space-evenly' }}
        sx={{ bg: 'color_01.50', br: 'xxxSmall', ph: 's7' }}
      >
        {fields.map((field, index) => (
          <Fragment key={field}>
            {index > 0 && <DividerLine backgroundColor="color_01.80" />}
            <Box styles={{ justifyContent: 'space-between' }} sx={{ pv: 's6', gap: 's6' }}>
              <Typography appearance="body-100-02" colorToken="interaction-03-100">
                {t(`nestra.manageGoal.transferDetails.${field}`)}
              </Typography>
              <Typography appearance="body-100-02" textAlign="right" alternativeStyleProperties={{ flexShrink: 1 }}>
                {information[field]}
              </Typography>
            </Box>
          </Fragment>
        ))}
      </Box>
      {children}
    </ShadowCard>
  );
};

/** Leads to what the dates mean. */
const DatesQuestion = () => {
  const { t } = useTranslation();
  const drawer = useRef<DrawerHandle>(null);
  return (
    <>
      <Box
        styles={{ flexGrow: 1, maxHeight: QUESTION, alignItems: 'center', justifyContent: 'center' }}
        sx={{ pv: 's4' }}
        onPress={() => drawer.current?.show()}
        accessibility={{ accessibilityRole: 'button' }}
      >
        <TypographyRow
          text={t('nestra.manageGoal.transferDetails.questionDate')}
          look={{ appearance: 'microcopy-100-03', colorToken: 'interaction-03-100' }}
        >
          {QUESTION_MARK}
        </TypographyRow>
      </Box>
      <DatesDrawer ref={drawer} />
    </>
  );
};

export const TransferDetailsTvq = ({ item }: { item: VaultEvent }) => {
  const { t } = useTranslation();
  const information = useTransferInformation(item);
  return (
    <>
      <LinearGradient colors={SHADE} style={styles.shade} />
      <Header />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box styles={{ flexGrow: 1, maxHeight: 80, alignItems: 'center', justifyContent: 'center' }}>
          <ComposedElement
            mode="inner"
            size="xLarge"
            icon={{ source: getIcon(item.eventType) }}
            fill="color_02.100"
            sx={{ border: '2px solid', borderColor: 'color_02.100' }}
          />
        </Box>
        <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's6', pt: 's4', pb: 's7', gap: 's4' }}>
          <Typography accessibilityRole="header" appearance="body-100-03" textAlign="center">
            {item.description}
          </Typography>
          <Box styles={{ alignItems: 'center' }}>
            <Typography appearance="headline-100-04">{signOf(item.transactionHistory)}</Typography>
            <TextBlock.Currency size="xLarge" floatValue={item.transactionHistory?.amount ?? 0} currency={t('nestra.currency')} />
          </Box>
        </Box>
        <Box styles={{ flexGrow: 1, flexDirection: 'column' }} sx={{ ph: 's6', pb: 's7', gap: 's7' }}>
          {getFieldGroups(item, false).map((fields) => (
            <Card key={fields[0]} fields={fields} information={information}>
              {fields.includes('valueDate') && <DatesQuestion />}
            </Card>
          ))}
        </Box>
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, width: '100%', height: '30%' },
  roomy: { flexGrow: 1, maxHeight: FIELDS + QUESTION },
});
