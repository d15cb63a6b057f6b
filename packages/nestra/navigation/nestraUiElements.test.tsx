import { NestraPaths } from '#routes/NestraPaths.ts';
import { nestraUiElements } from './nestraUiElements.ts';
import { pages } from './pages.ts';

test('a page is the same wherever it is looked up, and loads no sooner', () => {
  const load = jest.fn(() => Page);
  const Page = () => null;
  pages[NestraPaths.NESTRA_TERMS_AND_CONDITIONS] = load;
  expect(nestraUiElements.onboarding.termensAndConditions).toBe(nestraUiElements.termsAndConditions);
  expect(load).not.toHaveBeenCalled();
  expect(nestraUiElements.termsAndConditions.TermsAndConditionsPage).toBe(Page);
});
