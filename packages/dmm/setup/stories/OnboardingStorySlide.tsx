import { Box } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import type { ReactNode } from 'react';

export interface StorySlideProps {
  withoutMarginTop: boolean;
}

/** A title, and under it the picture that it speaks of. */
export const OnboardingStorySlide = ({ withoutMarginTop, title, children }: StorySlideProps & { title: string; children: ReactNode }) => (
  <Box styles={{ flexDirection: 'column', flex: 1, paddingTop: withoutMarginTop ? 0 : 20 }}>
    <Box styles={{ flexDirection: 'column' }} sx={{ m: 's7' }}>
      <ComposableTypography
        text={title}
        baseProps={{ accessibilityRole: 'header', appearance: 'headline-75-04' }}
        tags={{ b: { appearance: 'headline-75-02' } }}
      />
    </Box>
    <Box styles={{ flexDirection: 'column', flex: 1 }}>{children}</Box>
  </Box>
);
