/*
 * Shows how the primitives look in each interaction status and which press events they send. The
 * status is picked by hand from a row of buttons and handed down by context, so no pointer is
 * needed to see the hover or pressed look. The blur sample stands apart and takes no state. The
 * last box writes its own press events as its text.
 */
import { Background, BlurView, type InteractionStatus, Text, UIComposerContext, View } from '@component-factory/base';
import { useState } from 'react';

const STATES: readonly InteractionStatus[] = ['default', 'hover', 'pressed', 'selected', 'disabled'];
/**
 * Each form is spread into `Background` as props. Its JSON text is the React key, so no two forms
 * may serialise alike.
 */
const FORMS = [{}, { outline: true }, { bypass: true }] as const;
const FAMILIES = ['color_01', 'color_02', 'color_07'] as const;

/**
 * Draws each family in each form, 3 × 3 = 9 backgrounds. The status, colour and size go in through
 * the context and not as props; only the form and the padding are given to `Background` directly.
 */
const Backgrounds = ({ status }: { status: InteractionStatus }) => (
  <View styles={{ flexDirection: 'column', gap: 12 }}>
    {FAMILIES.map((background) => (
      <View key={background} styles={{ gap: 12 }}>
        {FORMS.map((form) => (
          <UIComposerContext
            key={JSON.stringify(form)}
            value={{ status, background, size: 'large', container: 48, radius: 'full', foreground: 'color_01.50' }}
          >
            <Background {...form} styles={{ paddingHorizontal: 16 }}>
              <Text>Vault</Text>
            </Background>
          </UIComposerContext>
        ))}
      </View>
    ))}
  </View>
);

/**
 * The headline is positioned absolutely, so it takes no room and the panes start at the left edge,
 * over its beginning. Side by side, two panes of 100 in a width of 320 leave 120 without blur for
 * comparison.
 */
const Blurs = () => (
  <View sx={{ h: 120, w: 320, bg: 'color_02.100', radius: 'micro' }} styles={{ overflow: 'hidden' }}>
    <Text appearance="headline-500-02" color="color_01.50" styles={{ position: 'absolute', top: 24, left: 8 }}>
      Behind the glass
    </Text>
    <BlurView type="light" amount={20} sx={{ w: 100, h: 120 }} />
    <BlurView type="dark" amount={20} sx={{ w: 100, h: 120 }}>
      <Text appearance="body-100-02" color="color_01.50" styles={{ margin: 'auto' }}>
        Dark
      </Text>
    </BlurView>
  </View>
);

export const Page = () => {
  const [status, setStatus] = useState<InteractionStatus>('default');
  // Oldest first; while it is empty, the box shows its hint instead.
  const [events, setEvents] = useState<readonly string[]>([]);
  // Curried, so each handler carries its own event name. It keeps the last five and appends one,
  // so at most six are shown: after a to f, adding g leaves b to g. The updater form matters
  // because several events can arrive before the next render, and each must build on the one
  // before.
  const note = (event: string) => () => setEvents((before) => [...before.slice(-5), event]);
  return (
    <View sx={{ bg: 'color_01.60', radius: 'xxxSmall' }} styles={{ flexDirection: 'column', gap: 24, padding: 24 }}>
      <View styles={{ gap: 8, flexWrap: 'wrap' }}>
        {STATES.map((name) => (
          <View
            key={name}
            sx={{ p: 's4', radius: 'micro', bg: name === status ? 'color_02.80' : 'color_01.50' }}
            onPress={() => setStatus(name)}
          >
            <Text appearance="body-75-02" color="color_01.400">
              {name}
            </Text>
          </View>
        ))}
      </View>
      <Backgrounds status={status} />
      <Blurs />
      <View
        testID="press"
        sx={{ h: 'xLarge', w: 320, radius: 'micro', bg: 'color_01.50' }}
        styles={{ alignItems: 'center', justifyContent: 'center' }}
        onPress={note('press')}
        onLongPress={note('long')}
        onPressStart={note('start')}
        onPressEnd={note('end')}
      >
        <Text testID="events" appearance="body-75-02" color="color_01.400">
          {events.join(' ') || 'Press or hold'}
        </Text>
      </View>
    </View>
  );
};
