import {
  Box,
  type BoxProps,
  type ElementSizeKey,
  type ImageSource,
  type LinkAppearance,
  type LinkVariant,
  type StyleRecord,
  Text,
  type TextCase,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import type { ReactNode } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { fingerSlop } from '#finger-area/index.ts';
import { nearestIn, nearestSize } from '#look/index.ts';
import { Typography } from '#typography/index.ts';

export type LinkProps = Pick<BoxProps, 'onPress' | 'disabled' | 'accessibility' | 'testID' | 'ref'> & {
  middleContent?: ReactNode;
  startContent?: ImageSource;
  endContent?: ImageSource;
  size?: ElementSizeKey;
  /** The surface that it stands on. */
  variant?: LinkVariant;
  appearance?: LinkAppearance;
  /** What a press opens in place of `onPress`: an address, or what `mode` says. */
  link?: string;
  mode?: 'tel' | 'email';
  textCase?: TextCase;
  numberOfLines?: number;
  layout?: StyleRecord;
  /** For web pages only. */
  web?: object;
};

const nearestAppearance = nearestIn<LinkAppearance>(['primary', 'secondary', 'tertiary']);
const SCHEMES = { tel: 'tel:', email: 'mailto:' } as const;

const ThemedLink = ({
  theme: { core, link: theme },
  middleContent,
  startContent,
  endContent,
  size = 'medium',
  variant = 'light',
  appearance = 'primary',
  link,
  mode,
  textCase = 'none',
  numberOfLines,
  layout,
  ...props
}: LinkProps & { theme: WithTheme<'link'> }) => {
  const { status, handlers } = useControlStatus({ disabled: props.disabled });
  const measures = nearestSize(theme.sizes, size);
  const states = nearestAppearance(theme.variants[variant], appearance);
  if (!measures || !states) {
    return <Typography>{`Missing theme variant for ${core.themeName}-${variant}-${size}`}</Typography>;
  }
  const { color } = states[status as 'default'] ?? states.default;
  const text = core.typography.appearances[measures.appearance];
  return (
    <Box
      {...handlers}
      {...props}
      link={link && !props.disabled ? (mode ? SCHEMES[mode] : '') + link : undefined}
      hitSlop={fingerSlop(text.fontSize * text.lineHeight)}
      accessibility={{ ...props.accessibility, accessibilityRole: 'link' }}
      styles={{ flexWrap: 'nowrap', alignItems: 'center', ...layout }}
    >
      {startContent && (
        <ComposedElement
          size={measures.leftIconSize}
          fill={color}
          icon={{ source: startContent }}
          container={{ styles: { marginRight: measures.spacing } }}
        />
      )}
      <Text
        appearance={measures.appearance}
        color={color}
        numberOfLines={numberOfLines}
        selectable={false}
        styles={{ flexShrink: 1, textTransform: core.typography.textCase[textCase] }}
      >
        {middleContent}
      </Text>
      {endContent && (
        <ComposedElement
          size={measures.rightIconSize}
          fill={color}
          icon={{ source: endContent }}
          container={{ styles: { marginLeft: measures.spacing } }}
        />
      )}
    </Box>
  );
};

/** A text to press, between icons. */
export const Link = withTheme('link')(ThemedLink);
