import type { AccountBalance } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useText = createLook<AccountBalance['textBlockProps']>({
  tvq: undefined,
  qx: { variant: 'light', size: 'xSmall', fontWeight: 'extraStrong' },
});

/** How rows and cards write a balance. */
export const useBalanceLook = () => ({ textModePrivacy: useTranslation().t('nestra.hiddenBalance'), textBlockProps: useText() });
