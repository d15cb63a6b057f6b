import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { TermsAndConditionsPage } from './TermsAndConditionsPage.tsx';

export const termsPages = {
  [NestraPaths.NESTRA_TERMS_AND_CONDITIONS]: () => TermsAndConditionsPage,
} satisfies Pages<NestraParamList>;
