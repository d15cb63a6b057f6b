import { ThemeName, useThemeName } from '@component-factory/base';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo } from 'react';
import { ChatbotPaths } from './ChatbotPaths.ts';
import { pages } from './pages.ts';

type CustomerFlags = { isEnrolled?: boolean; acceptedLastTermsAndConditions?: boolean };

const { Navigator, Group, Screen } = createNativeStackNavigator();
const OPTIONS = { headerShown: false, gestureEnabled: false };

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
const TERMS = [CHATBOT_CONDITIONS_PDF_PREVIEW, CHATBOT_CONDITIONS_PDF_FULL];

/** The part of the flow that the customer is in, and its routes; it opens with the first. */
const partOf = ({ isEnrolled, acceptedLastTermsAndConditions }: CustomerFlags, isFirstBrand: boolean): [ChatbotPaths, ChatbotPaths[]] => {
  if (!isEnrolled) return [CHATBOT_ENROLL, [CHATBOT_ONBOARDING, CHATBOT_CONDITIONS_SUMMARY, ...TERMS]];
  if (acceptedLastTermsAndConditions) return [CHATBOT, [CHATBOT, CHATBOT_WALKTHROUGH, CHATBOT_CONDITIONS_PDF_FULL]];
  return [CHATBOT_LAST_TERMS_AND_CONDITIONS, isFirstBrand ? [CHATBOT_CONDITIONS_SUMMARY, ...TERMS] : TERMS];
};

const RootNavigation = (flags: CustomerFlags) => {
  const [part, routes] = partOf(flags, useThemeName() === ThemeName.Aurelle);
  const screens = routes.flatMap((route) => {
    const page = pages[route];
    return page ? [<Screen key={route} name={route} component={page} />] : [];
  });
  if (screens.length === 0) return null;
  return (
    <Navigator screenOptions={OPTIONS}>
      {/* Another part starts anew, though it shares routes with the last. */}
      <Group navigationKey={part}>{screens}</Group>
    </Navigator>
  );
};

/** The assistant's screens, by how far the customer has come with it. */
export const ChatbotNavigation = memo(({ isReady, ...flags }: CustomerFlags & { isReady: boolean }) =>
  isReady ? <RootNavigation {...flags} /> : null,
);
