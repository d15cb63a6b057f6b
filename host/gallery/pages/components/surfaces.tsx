import { type GradientName, View } from '@component-factory/base';
import { DividerLine, ImageBackground, LinearGradient, Loader, MountOpacity, Paper, Typography } from '@component-factory/components';
import { useState } from 'react';
import { picture } from '../../picture.ts';

const GRADIENTS: readonly GradientName[] = ['gradient-01', 'gradient-02', 'gradient-03', 'gradient-04', 'gradient-05', 'gradient-06'];
const SURFACE = { backgroundColor: 'color_01.50', width: 150, height: 80, spacing: { p: 's5' } } as const;

const Papers = () => (
  <View styles={{ gap: 16, flexWrap: 'wrap' }}>
    <Paper {...SURFACE} elevation={2} radius="xxxSmall">
      <Typography variant="light">Shadow 2</Typography>
    </Paper>
    <Paper {...SURFACE} borderStyle="solid" radius="xxxSmall" borderColor="color_02.100">
      <Typography variant="light">Border</Typography>
    </Paper>
    <Paper {...SURFACE} borderStyle="dashed" colorTag="color_02.100" radius="xxxSmall">
      <Typography variant="light">Colour tag</Typography>
    </Paper>
    <Paper {...SURFACE} elevation={4} colorTag="color_04.100" tagSize={4} radius="xSmall">
      <Typography variant="light">Narrow tag</Typography>
    </Paper>
    <Paper {...SURFACE} radius="xSmall" gradient={{ variant: 'gradient-02', useAngle: true, angle: 90 }}>
      <Typography variant="dark">Gradient</Typography>
    </Paper>
  </View>
);

/** A screen with something under way in front of it. */
const Busy = ({ variant }: { variant: 'modal' | 'systemProcessing' }) => (
  <View styles={{ position: 'relative', width: 160, height: 160, overflow: 'hidden' }} sx={{ bg: 'color_01.50' }}>
    <Typography variant="light" appearance="headline-300-01">
      What lies behind is still there
    </Typography>
    <Loader
      variant="brand"
      showOverlay
      overlayProps={{ variant }}
      containerProps={{ position: 'absolute', width: '100%', height: '100%' }}
    />
  </View>
);

export const Page = () => {
  const [round, setRound] = useState(0);
  return (
    <View styles={{ flexDirection: 'column', gap: 24, maxWidth: 560 }}>
      <Papers />
      <DividerLine />
      <View styles={{ gap: 12, height: 40 }}>
        <DividerLine direction="vertical" size="24px" />
        <DividerLine size="135px" backgroundColor="color_02.100" margin="10px 0" />
      </View>
      <View styles={{ gap: 12, flexWrap: 'wrap' }}>
        {GRADIENTS.map((variant) => (
          <View key={variant} styles={{ width: 80, height: 80 }}>
            <LinearGradient variant={variant} />
          </View>
        ))}
        <View styles={{ width: 80, height: 80 }}>
          <LinearGradient colors={[{ value: 'color_02.100' }, { value: 'color_02.100', opacity: 0 }]} useAngle angle={180} />
        </View>
      </View>
      <View styles={{ gap: 12, flexWrap: 'wrap' }}>
        <Busy variant="modal" />
        <Busy variant="systemProcessing" />
      </View>
      <ImageBackground source={picture} styles={{ width: 120, height: 120, justifyContent: 'flex-end' }}>
        <Typography>On a picture</Typography>
      </ImageBackground>
      <View onPress={() => setRound(round + 1)}>
        <MountOpacity key={round}>
          <Typography>Faded in; press to see it again</Typography>
        </MountOpacity>
      </View>
    </View>
  );
};
