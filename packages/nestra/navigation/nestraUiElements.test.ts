import { NestraPaths } from '#routes/NestraPaths.ts';
import { nestraUiElements } from './nestraUiElements.ts';
import { pages } from './pages.ts';

test('a page is the same wherever it is looked up', () => {
  const TermsAndConditionsPage = () => null;
  pages[NestraPaths.NESTRA_TERMS_AND_CONDITIONS] = { TermsAndConditionsPage };
  expect(nestraUiElements.termsAndConditions?.TermsAndConditionsPage).toBe(TermsAndConditionsPage);
  expect(nestraUiElements.onboarding.termensAndConditions).toBe(nestraUiElements.termsAndConditions);
});
