import { withMultiApp } from '@vantor/core/screen-kit/brand';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit/containers';
import { ChatOnboardingQx } from './ChatOnboardingQx.tsx';
import { ChatOnboardingTvq } from './ChatOnboardingTvq.tsx';

const ChatOnboarding = withMultiApp({ tvq: ChatOnboardingTvq, qx: ChatOnboardingQx });

/** Introduces the assistant to who doesn't use it yet. */
export const ChatOnboardingPage = () => (
  <ContainerWhiteGrow>
    <ChatOnboarding />
  </ContainerWhiteGrow>
);
