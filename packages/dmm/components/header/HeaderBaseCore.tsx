import { Box, type IconForm, type StyleRecord, type TypographyAppearance } from '@component-factory/base';
import { HeaderTitle, type HeaderTitleProps, IconButton, Typography, useActionLabels } from '@component-factory/components';
import type { ReactNode } from 'react';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';

export interface HeaderBaseProps {
  title?: string;
  /** The surface that it stands on. */
  variant?: 'light' | 'dark';
  iconLeft?: boolean;
  /** Without it, the back button leads to the page before, as does the close button without its own. */
  onPressLeft?: () => void;
  iconRight?: boolean;
  onPressRight?: () => void;
  /** Takes the place of the close button. */
  contentRight?: ReactNode;
  disableBackground?: boolean;
  containerStyle?: StyleRecord;
}

type CoreProps = HeaderBaseProps & { middleContentAppearance: TypographyAppearance; navBackIconSource: IconForm };

const LOOKS = {
  light: { back: 'primary-400', title: 'primary-light' },
  dark: { back: 'primary-500', title: 'primary-dark' },
} as const;

const Title = ({ variant = 'light', title, middleContentAppearance }: CoreProps) => (
  <Box styles={{ width: '100%', alignItems: 'center', justifyContent: 'center' }}>
    <Typography
      accessibilityRole="header"
      appearance={middleContentAppearance}
      colorToken={LOOKS[variant].title}
      textAlign="center"
      numberOfLines={2}
    >
      {title}
    </Typography>
  </Box>
);

/** The bar at the top of a page. Its buttons act at once. */
export const HeaderBaseCore = (props: CoreProps) => {
  const { variant = 'light', iconLeft = false, iconRight = false, contentRight, disableBackground = true } = props;
  const { goBack } = useDmmNavigation();
  const labels = useActionLabels();
  const { onPressLeft = goBack, onPressRight = goBack } = props;

  const endContent = (): HeaderTitleProps['endContent'] => {
    if (contentRight) return { type: 'custom', content: contentRight };
    return iconRight ? { onPress: onPressRight } : undefined;
  };
  return (
    <Box styles={{ alignItems: 'center', justifyContent: 'flex-start', ...props.containerStyle }}>
      <HeaderTitle
        variant={variant}
        disableBackground={disableBackground}
        startContent={{
          type: 'custom',
          content: iconLeft && (
            <IconButton
              size="medium"
              iconSource={props.navBackIconSource}
              appearance={LOOKS[variant].back}
              onPress={onPressLeft}
              accessibility={{ accessibilityLabel: labels.back }}
            />
          ),
        }}
        middleContent={props.title ? { type: 'custom', content: <Title {...props} /> } : undefined}
        endContent={endContent()}
      />
    </Box>
  );
};
