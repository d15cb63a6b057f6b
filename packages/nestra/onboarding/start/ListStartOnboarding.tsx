import { Box } from '@component-factory/base';
import { ComposableTypography, ComposedElement } from '@component-factory/components';
import { BagEuro, Rules, TransferAccount } from '@component-factory/icons/aurelle';
import { Magic, MoneyBagEuro, Transition } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useLook = createLook({
  tvq: { icons: [TransferAccount, BagEuro, Rules], size: 'medium', text: 'body-100-02' },
  qx: { icons: [Transition, MoneyBagEuro, Magic], size: 'xSmall', text: 'body-200-01' },
} as const);
const ROWS = [1, 2, 3] as const;
const BOLD = { b: { appearance: 'body-100-04' } } as const;

/** What the vaults offer. */
export const ListStartOnboarding = () => {
  const { t } = useTranslation();
  const { icons, size, text } = useLook();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's6', mb: 's7' }}>
      {ROWS.map((row, index) => (
        <Box key={row} styles={{ alignItems: 'center' }} sx={{ gap: 's5' }}>
          <ComposedElement size={size} icon={{ source: icons[index]?.Outline }} />
          <Box styles={{ flex: 1, flexDirection: 'column' }}>
            <ComposableTypography text={t(`nestra.onboarding.start.list.${row}`)} baseProps={{ appearance: text }} tags={BOLD} />
          </Box>
        </Box>
      ))}
    </Box>
  );
};
