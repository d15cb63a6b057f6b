import { ThemeName, useThemeName } from '@component-factory/base';
import { PageStack } from '@vantor/core/navigation';
import { memo } from 'react';
import type { ChatbotRoute } from './ChatbotParamList.ts';
import { ChatbotPaths } from './ChatbotPaths.ts';
import { pages } from './pages.ts';

type CustomerFlags = { isEnrolled?: boolean; acceptedLastTermsAndConditions?: boolean };

const {
  CHATBOT,
  CHATBOT_CONDITIONS_PDF_FULL,
  CHATBOT_CONDITIONS_PDF_PREVIEW,
  CHATBOT_CONDITIONS_SUMMARY,
  CHATBOT_ENROLL,
  CHATBOT_LAST_TERMS_AND_CONDITIONS,
  CHATBOT_ONBOARDING,
  CHATBOT_WALKTHROUGH,
} = ChatbotPaths;
const TERMS = [CHATBOT_CONDITIONS_PDF_PREVIEW, CHATBOT_CONDITIONS_PDF_FULL] as const;

type Part = { part: ChatbotPaths; routes: readonly [first: ChatbotRoute, ...others: ChatbotRoute[]] };

/** The part of the flow that the customer is in. */
const partOf = ({ isEnrolled, acceptedLastTermsAndConditions }: CustomerFlags, isFirstBrand: boolean): Part => {
  if (!isEnrolled) return { part: CHATBOT_ENROLL, routes: [CHATBOT_ONBOARDING, CHATBOT_CONDITIONS_SUMMARY, ...TERMS] };
  if (acceptedLastTermsAndConditions) return { part: CHATBOT, routes: [CHATBOT, CHATBOT_WALKTHROUGH, CHATBOT_CONDITIONS_PDF_FULL] };
  return { part: CHATBOT_LAST_TERMS_AND_CONDITIONS, routes: isFirstBrand ? [CHATBOT_CONDITIONS_SUMMARY, ...TERMS] : TERMS };
};

const RootNavigation = (flags: CustomerFlags) => {
  const { part, routes } = partOf(flags, useThemeName() === ThemeName.Aurelle);
  return <PageStack pages={pages} part={part} first={routes[0]} routes={routes} />;
};

/** The assistant's screens, by how far the customer has come with it. */
export const ChatbotNavigation = memo(({ isReady, ...flags }: CustomerFlags & { isReady: boolean }) =>
  isReady ? <RootNavigation {...flags} /> : null,
);
