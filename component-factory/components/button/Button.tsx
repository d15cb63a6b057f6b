import { type ButtonStatus, withTheme, type WithTheme } from '@component-factory/base';
import { useControlStatus } from '#control-status/index.ts';
import { Lottie } from '#lottie/index.ts';
import { measuresOf } from './buttonLook.ts';
import { Container } from './Container.tsx';
import { Content } from './Content.tsx';
import { Icon } from './Icon.tsx';
import { LottieContainer } from './LottieContainer.tsx';
import { Text } from './Text.tsx';
import type { ButtonProps } from './types.ts';

const ThemedButton = ({
  theme,
  native,
  web: _web,
  appearance = 'primary',
  variant = 'light',
  size = 'medium',
  uppercase,
  accessibility,
  leftIcon,
  rightIcon,
  endContentAnimation,
  children,
  ...props
}: ButtonProps & { theme: WithTheme<'button'> }) => {
  const { status, handlers } = useControlStatus({ disabled: props.disabled });
  const look = {
    theme,
    buttonStatus: status as ButtonStatus,
    buttonSize: native?.size ?? size,
    buttonVariant: native?.variant ?? variant,
    buttonAppearance: native?.appearance ?? appearance,
  };
  const animation = endContentAnimation?.animationData && measuresOf(theme.button, look.buttonSize)?.lottie.animation.root.styles;
  return (
    <Container {...look} {...props} {...handlers} accessibility={{ accessibilityRole: 'button', ...accessibility }}>
      <Content theme={theme} buttonSize={look.buttonSize}>
        {leftIcon?.source && <Icon {...look} {...leftIcon} iconPlacement="left" />}
        <Text {...look} uppercase={uppercase}>
          {children}
        </Text>
        {rightIcon?.source && <Icon {...look} {...rightIcon} iconPlacement="right" />}
        {animation && (
          <LottieContainer buttonSize={look.buttonSize} isTight={!props.fixedWidth && !props.fullWidth}>
            <Lottie {...endContentAnimation} {...animation} />
          </LottieContainer>
        )}
      </Content>
    </Container>
  );
};

/** The design system's button. */
export const Button = withTheme('button')(ThemedButton);
