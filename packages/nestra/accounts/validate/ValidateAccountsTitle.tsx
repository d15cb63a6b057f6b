import type { TypographyAppearance } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useLook = createLook<Record<'text' | 'bold', TypographyAppearance>>({
  tvq: { text: 'headline-75-04', bold: 'headline-75-02' },
  qx: { text: 'subtitle-200-01', bold: 'subtitle-200-01' },
});

export const ValidateAccountsTitle = ({ count }: { count: number }) => {
  const { t } = useTranslation();
  const { text, bold } = useLook();
  return (
    <ComposableTypography
      text={t(`nestra.onboarding.accounts.validate.${count === 1 ? 'oneAccount' : 'twoOrMoreAccounts'}`)}
      baseProps={{ accessibilityRole: 'header', appearance: text, sx: { mh: 's7' } }}
      tags={{ b: { appearance: bold } }}
    />
  );
};
