import { Box, useSafeAreaInsets } from '@component-factory/base';
import { ComposedElement, TextBlock, Typography } from '@component-factory/components';
import { MoneyBagEuro, Settings } from '@component-factory/icons/solenne';
import { Header } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import type { VaultEvent } from '#records/types.ts';
import { creditTransferSprigo } from '#vault/events/eventGroups.ts';
import { signOf } from '#vault/events/signOf.ts';
import { getFieldGroups } from './getFieldGroups.ts';
import { useTransferInformation } from './useTransferInformation.ts';

const TILE = 75;
/** How far the tile reaches over the band. */
const OVERLAP = 35;

export const TransferDetailsQx = ({ item }: { item: VaultEvent }) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const information = useTransferInformation(item);
  const isAccountCredit = creditTransferSprigo.has(item.eventType);
  const icon = { source: isAccountCredit ? MoneyBagEuro.Outline : Settings.Outline };
  return (
    <>
      {/* The band reaches the phone's edge. */}
      <Box styles={{ flexDirection: 'column' }} style={{ marginTop: -top, paddingTop: top }} sx={{ bg: 'color_01.70' }}>
        <Header />
      </Box>
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
        <Box styles={{ flexDirection: 'column', alignItems: 'center', paddingBottom: OVERLAP + 24 }} sx={{ bg: 'color_01.70', ph: 's7' }}>
          <Box styles={{ alignItems: 'center' }}>
            <Typography appearance="subtitle-100-02">{signOf(item.transactionHistory)}</Typography>
            <TextBlock.Currency
              size="medium"
              fontWeight="strong"
              floatValue={item.transactionHistory?.amount ?? 0}
              currency={t('nestra.currency')}
            />
          </Box>
          <Typography accessibilityRole="header" appearance="microcopy-100-03" textAlign="center">
            {item.description}
          </Typography>
        </Box>
        {/* The band is higher where the screen has room. */}
        <Box styles={{ flexGrow: 1, maxHeight: 23 }} sx={{ bg: 'color_01.70' }} />
        <Box styles={{ flexDirection: 'column', alignItems: 'center', marginTop: -OVERLAP }} sx={{ gap: 's5' }}>
          <Box
            styles={{ width: TILE, height: TILE, alignItems: 'center', justifyContent: 'center' }}
            sx={{ bg: 'color_01.50', br: 'large' }}
          >
            <ComposedElement mode="inner" size="xxLarge" icon={icon} fill="color_01.500" sx={{ bg: 'color_01.70' }} />
          </Box>
          <Box styles={{ alignItems: 'center' }} sx={{ bg: 'color_01.70', br: 'micro', ph: 's4', pv: 's2', gap: 's2' }}>
            <ComposedElement size="xxxSmall" icon={icon} fill="color_01.500" />
            <Typography appearance="microcopy-100-03">
              {t(`nestra.manageGoal.transferDetails.category.${isAccountCredit ? 'credit' : 'generic'}`)}
            </Typography>
          </Box>
        </Box>
        <Box styles={{ flexDirection: 'column' }} sx={{ p: 's7', gap: 's6' }}>
          {getFieldGroups(item, true)
            .flat()
            .map((field) => (
              <Box key={field} styles={{ flexDirection: 'column' }}>
                <Typography appearance="microcopy-75-03" colorToken="secondary-03-light">
                  {t(`nestra.manageGoal.transferDetails.${field}`)}
                </Typography>
                <Typography appearance="subtitle-100-02" colorToken="primary-light">
                  {information[field]}
                </Typography>
              </Box>
            ))}
        </Box>
      </ScrollView>
    </>
  );
};
