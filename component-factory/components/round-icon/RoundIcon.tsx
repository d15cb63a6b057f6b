import { Box, useColorToken, withDeprecated, withTheme, type WithTheme } from '@component-factory/base';
import { CircularProgressBar } from '#circular-progress-bar/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { Halo } from './Halo.tsx';
import { roundIconLook } from './roundIconLook.ts';
import type { RoundIconProps } from './types.ts';

const NOTHING_YET = { start: 0, end: 0 };

const ThemedRoundIcon = ({ theme, ...props }: RoundIconProps & { theme: WithTheme<'composedElement' | 'roundIcon'> }) => {
  const { size = 'medium', modeIcon = 'inner', container, progressBar, animation, testID, onPress, onTouchStart, onTouchEnd } = props;
  const toColor = useColorToken();
  const look = roundIconLook(theme.roundIcon, props);
  if (!look) return <MissingInTheme component="RoundIcon" detail={`category: ${props.category}`} />;

  const circle = (
    <ComposedElement
      size={size}
      mode={modeIcon}
      icon={look.icon}
      container={{ styles: { backgroundColor: toColor(look.background), ...container?.styles } }}
      onPress={onPress}
      onTouchStart={onTouchStart}
      onTouchEnd={onTouchEnd}
    />
  );
  return (
    <Box testID={testID} styles={{ position: 'relative', alignItems: 'center', justifyContent: 'center' }}>
      {animation === 'pulse' && (
        <Halo steps={theme.roundIcon.animations}>
          <ComposedElement size={size} container={{ styles: { backgroundColor: toColor(look.halo) } }} />
        </Halo>
      )}
      {progressBar ? (
        <CircularProgressBar
          {...look.ring}
          {...theme.composedElement.shape.round.size[size].defaultCircularProgressBar}
          progress={progressBar.progress ?? NOTHING_YET}
        >
          {circle}
        </CircularProgressBar>
      ) : (
        circle
      )}
    </Box>
  );
};

const themed = withTheme('composedElement', 'roundIcon');

/** An icon in a filled circle, that of a category or another. Round icons with a look of their own are made of it. */
export const RoundIconBase = themed(ThemedRoundIcon);
export const RoundIcon = withDeprecated('RoundIcon', themed(ThemedRoundIcon));
