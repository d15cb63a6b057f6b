import { Box, type TypographyAppearance } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { InfoText } from '../info/InfoText.tsx';

interface TitleInfoProps {
  /** With "b" tags, and an "icon" tag where something is explained; so may the subtitle. */
  title?: string;
  subTitle?: string;
  onPressIcon?: () => void;
}

interface Look {
  title: TypographyAppearance;
  subTitle: TypographyAppearance;
}

const BOLD = { appearance: 'headline-75-02' } as const;
const useLook = createLook<Look>({
  tvq: { title: 'headline-75-02', subTitle: 'body-100-02' },
  qx: { title: 'body-400-01', subTitle: 'body-100-06' },
});

/** The title at the top of a page. */
export const TitleInfo = ({ title, subTitle, onPressIcon }: TitleInfoProps) => {
  const look = useLook();
  return (
    <Box styles={{ flexDirection: 'column' }}>
      {title && (
        <InfoText
          text={title}
          baseProps={{ appearance: look.title, accessibilityRole: 'header' }}
          tags={{ b: BOLD }}
          onPressIcon={onPressIcon}
        />
      )}
      {subTitle && (
        <InfoText
          text={subTitle}
          baseProps={{ appearance: look.subTitle }}
          tags={{ b: { appearance: look.subTitle } }}
          onPressIcon={onPressIcon}
        />
      )}
    </Box>
  );
};
