/*
 * Draws what looks like a search field but is a button: a press opens the list of transactions
 * with the search focused and the selected accounts as filter. The visible hint changes by itself
 * and is hidden from screen readers, so the button's label names all the hints at once.
 */
import { Box, type ColorValue, type IconForm, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { ButtonOver } from '#components/button-over/ButtonOver.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { ChangingHint, HINTS } from './ChangingHint.tsx';

interface CoreProps {
  appearanceTitle: TypographyAppearance;
  colorToken: TypographyColorToken;
  backgroundColor: ColorValue;
  borderColor: ColorValue;
  iconSource: IconForm;
}

export const SearchMoreButtonAnimatedCore = ({ appearanceTitle, colorToken, backgroundColor, borderColor, iconSource }: CoreProps) => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  // The store rather than a selector: the accounts are read at the moment of the press, so a
  // change of filter neither renders the button again nor leaves it with an old selection.
  const store = useStore<DmmRootState>();
  // Stands after the hooks, so that their number stays the same whether or not the list can be
  // opened.
  if (!canOpen(DMMPaths.DMM_TRANSACTIONS_LIST)) return null;

  const name = `${t('DMM.dashboard.searchMoreSearchBy')} ${HINTS.map((hint) => t(hint)).join(', ')}`;
  // Shared by the fixed words and the changing hint, so both read as one line.
  const text = { appearance: appearanceTitle, colorToken };
  const search = () =>
    navigate(DMMPaths.DMM_TRANSACTIONS_LIST, {
      autoFocusOnSearch: true,
      filters: { accountIds: getAccountsFilteredSelected(store.getState()) },
    });
  return (
    <Box sx={{ mh: 's5', mt: 's7' }}>
      <ButtonOver label={name} onPress={search} style={styles.button}>
        <Box
          styles={{ alignItems: 'center', width: '100%', height: 40, borderRadius: 50, borderWidth: 1, overflow: 'hidden' }}
          sx={{ bg: backgroundColor, borderColor, pl: 's5', pr: 's3', gap: 's3' }}
        >
          <ComposedElement size="xSmall" icon={{ source: iconSource }} />
          <Typography {...text}>{t('DMM.dashboard.searchMoreSearchBy')}</Typography>
          <ChangingHint {...text} />
        </Box>
      </ButtonOver>
    </Box>
  );
};

const styles = StyleSheet.create({ button: { width: '100%' } });
