/*
 * Builds a button that shows an icon or a number and slides a label out beside it when expanded.
 * The touch status picks the colours and the size picks the measures, and both are passed down to
 * the pill, the label and the mark. The caller decides through `mode` whether it is expanded.
 */
import {
  Box,
  type BoxProps,
  type ImageSource,
  type InteractionStatus,
  n,
  type RoundButtonExpandedStatus,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { toMerged } from 'es-toolkit';
import { ComposedElement } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { fingerSlop } from '#finger-area/index.ts';
import { nearestSize } from '#look/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { Typography } from '#typography/index.ts';
import { ButtonContainer, type ButtonLook, type ButtonPlace } from './ButtonContainer.tsx';
import { ExpandingLabel } from './ExpandingLabel.tsx';
import { NumberCircleContainer } from './NumberCircleContainer.tsx';

type MinimizedContent = { type: 'icon'; source: ImageSource } | { type: 'text'; text: string; iconContrastFill?: boolean };

export type RoundButtonExpandedProps = Pick<BoxProps, 'onPress' | 'disabled' | 'accessibility' | 'testID'> &
  Partial<ButtonLook> &
  ButtonPlace & {
    /** The label, which only the expanded button shows. */
    expandedContent: string;
    /**
     * Only a text can ask for the contrast fill, and it takes effect only on a secondary button.
     */
    minimizedContent: MinimizedContent;
    mode?: 'expanded' | 'collapsed';
  };

/**
 * Narrows the touch status to the three that the theme distinguishes: `pressed` becomes `hit`, and
 * whatever is neither that nor `disabled` counts as `default`.
 */
const statusOf = (touched: InteractionStatus): RoundButtonExpandedStatus => {
  if (touched === 'disabled') return 'disabled';
  return touched === 'pressed' ? 'hit' : 'default';
};

const ThemedButton = ({
  theme: { roundButtonExpanded: theme },
  expandedContent,
  minimizedContent: content,
  mode = 'expanded',
  variant = 'light',
  appearance = 'primary',
  size = 'medium',
  accessibility,
  ...props
}: RoundButtonExpandedProps & { theme: WithTheme<'roundButtonExpanded'> }) => {
  const { status: touched, handlers } = useControlStatus({ disabled: props.disabled });
  const look = { variant, appearance, size };
  const status = statusOf(touched);
  const state = theme.variants[variant][appearance][status];
  // The theme's nearest size is used, and a notice is drawn if there is none. Hooks have to stay
  // above that early return, so that they run on every render.
  const measures = nearestSize(theme.sizes, size);
  if (!measures) return <MissingInTheme component="RoundButtonExpanded" detail={`size: ${size}`} />;

  const { titleHorizontalMargin, iconHorizontalMargin } = measures.margins;
  const number = content.type === 'text' ? content : undefined;
  const isExpanded = mode === 'expanded';
  // NumberCircleContainer makes the same choice for the background. The two conditions must change
  // together, or the number would get a colour meant for another ground.
  const isInContrast = appearance === 'secondary' && number?.iconContrastFill;
  const { color } = isInContrast ? theme.iconContrastVariant[variant] : state.icon.text;
  // Expanded, the button sets no label of its own, since its text is on show. Collapsed, that text
  // is hidden, so the name is put together: "Filters" with the number "3" gives "Filters, 3", and
  // with an icon just "Filters". The caller's accessibility props win over both. The label's
  // margin lies on its outer side, away from the mark, and inside the measured content, so it
  // opens and closes with the label.
  return (
    <ButtonContainer
      {...handlers}
      {...props}
      {...look}
      status={status}
      hitSlop={fingerSlop(n(measures.buttonContainer.height))}
      accessibility={{
        accessibilityRole: 'button',
        accessibilityLabel: isExpanded ? undefined : [expandedContent, number?.text].filter(Boolean).join(', '),
        ...accessibility,
      }}
    >
      <ExpandingLabel isExpanded={isExpanded} animation={theme.animation}>
        <Box sx={{ [props.expandDirection === 'toRight' ? 'mr' : 'ml']: titleHorizontalMargin }}>
          <Typography {...toMerged(measures.title, state.title)} numberOfLines={1}>
            {expandedContent}
          </Typography>
        </Box>
      </ExpandingLabel>
      <Box sx={{ mh: iconHorizontalMargin }}>
        {content.type === 'icon' ? (
          <ComposedElement {...measures.icon.composedIcon} fill={state.icon.composedIcon.fill} icon={{ source: content.source }} />
        ) : (
          <NumberCircleContainer {...look} iconContrastFill={content.iconContrastFill}>
            <Typography {...toMerged(measures.icon.text ?? {}, { alternativeStyleProperties: { color } })}>{content.text}</Typography>
          </NumberCircleContainer>
        )}
      </Box>
    </ButtonContainer>
  );
};

/** A round button that grows into a pill with a label. */
export const RoundButtonExpanded = withTheme('roundButtonExpanded')(ThemedButton);
