import { Box, type ElementSizeKey, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, HeaderTitle, Typography, useActionLabels } from '@component-factory/components';
import { NavClose, NavLeft } from '@component-factory/icons/aurelle';
import { ArrowLeft } from '@component-factory/icons/solenne';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useDesignSystemTheme, withMultiApp } from '#screen-kit/brand/index.ts';

export type HeaderProps = {
  headerTitle?: string;
  /** The second brand has a style of its own. */
  appearanceHeaderTitle?: TypographyAppearance;
  /** It stands on a dark background. */
  isDark?: boolean;
  noBack?: boolean;
  /** Without it the back control leads to the screen before. */
  onPressBack?: () => void;
  /** Only with it is there a close control. */
  onPressClose?: () => void;
  /** Takes the place of the close control. */
  endContent?: ReactNode;
};

type Control = { icon: IconForm; size: ElementSizeKey };

const HeaderCore = ({
  headerTitle,
  appearanceHeaderTitle = 'microcopy-100-07',
  isDark = false,
  noBack = false,
  onPressBack,
  onPressClose,
  endContent,
  back,
  close,
}: HeaderProps & { back: Control; close: Control }) => {
  const navigation = useNavigation();
  const labels = useActionLabels();
  const { colorPalette, spacing } = useDesignSystemTheme();
  const fill = colorPalette.color_01[isDark ? 50 : 500];
  const control = ({ icon, size }: Control, accessibilityLabel: string, onPress: () => void) => (
    <ComposedElement size={size} icon={{ source: icon }} fill={fill} onPress={onPress} accessibility={{ accessibilityLabel }} />
  );
  return (
    <Box styles={{ paddingTop: spacing.s4, paddingBottom: spacing.s4 }}>
      <HeaderTitle
        variant="dark"
        disableBackground
        startContent={{
          type: 'custom',
          content: !noBack && (
            <Box styles={{ flexGrow: 1, paddingLeft: spacing.s2 }}>
              {control(back, labels.back, onPressBack ?? (() => navigation.goBack()))}
            </Box>
          ),
        }}
        middleContent={{
          type: 'custom',
          content: (
            <Typography
              accessibilityRole={headerTitle ? 'header' : undefined}
              appearance={appearanceHeaderTitle}
              colorToken={isDark ? 'primary-dark' : 'primary-light'}
              textAlign="center"
              numberOfLines={2}
              alternativeStyleProperties={{ flexShrink: 1 }}
            >
              {headerTitle}
            </Typography>
          ),
        }}
        endContent={{
          type: 'custom',
          content: (
            <Box styles={{ flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', paddingRight: spacing.s2 }}>
              {endContent ?? (onPressClose && control(close, labels.close, onPressClose))}
            </Box>
          ),
        }}
      />
    </Box>
  );
};

const HeaderTvq = (props: HeaderProps) => (
  <HeaderCore {...props} back={{ icon: NavLeft.Outline, size: 'small' }} close={{ icon: NavClose.Outline, size: 'xSmall' }} />
);
const HeaderQx = (props: HeaderProps) => (
  <HeaderCore
    {...props}
    appearanceHeaderTitle="subtitle-100-02"
    back={{ icon: ArrowLeft.Outline, size: 'small' }}
    close={{ icon: NavClose.Outline, size: 'small' }}
  />
);

/** The bar at the top of a screen. */
export const Header = withMultiApp({ tvq: HeaderTvq, qx: HeaderQx });
