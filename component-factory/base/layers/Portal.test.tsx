/*
 * Checks where a portal draws its layer, which layers a screen reader may read, which one the back
 * button closes, and where the focus goes as dialogs come and go. The tests render a tree, change
 * it by rendering it again with other props, and look at the views or at what mocked functions
 * have recorded. Open dialogs, closable layers and the last press are kept in module-wide state,
 * so a tree that stayed mounted could change the outcome of a later test.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, BackHandler, StyleSheet, Text, View } from 'react-native';
import { Box } from '#box/Box.tsx';
import type { ViewElement } from '#elements/View.tsx';
import { TestProvider } from '#theme/TestProvider.tsx';
import { LayerHost } from './LayerHost.tsx';
import { Portal } from './Portal.tsx';

describe('Portal', () => {
  // The host stands beside the screen, which lets a test tell the two apart. The provider must not
  // add its own root host, or there would be two of that name.
  const app = (portal: React.ReactNode) => (
    <PortalProvider shouldAddRootHost={false}>
      <View testID="screen">{portal}</View>
      <View testID="host">
        <PortalHost name="root" />
      </View>
    </PortalProvider>
  );
  const places = () => ['screen', 'host'].filter((place) => within(screen.getByTestId(place)).queryByText('layer'));

  it('draws above the screen while visible, or in place', async () => {
    const { rerender } = await render(
      app(
        <Portal visible>
          <Text>layer</Text>
        </Portal>,
      ),
    );
    expect(places()).toEqual(['host']);
    await rerender(
      app(
        <Portal visible={false}>
          <Text>layer</Text>
        </Portal>,
      ),
    );
    expect(places()).toEqual([]);
    await rerender(
      app(
        <Portal visible bypass>
          <Text>layer</Text>
        </Portal>,
      ),
    );
    // With bypass the children are returned before any layer is built, even though a host is
    // there.
    expect(places()).toEqual(['screen']);
  });

  it('leaves an Android phone’s screen reader nothing behind an open dialog', async () => {
    // The question stands outside the provider and so lies on floor 2; the page, the bar and the
    // drawer lie on floor 0.
    const layers = (drawer: boolean, question: boolean) => (
      <>
        <PortalProvider shouldAddRootHost={false}>
          <LayerHost>
            <Text>page</Text>
            <Portal visible={drawer} elevation={9999} dialog={{}}>
              <Text>drawer</Text>
            </Portal>
            <Portal visible elevation={9}>
              <Text>bar</Text>
            </Portal>
          </LayerHost>
        </PortalProvider>
        <Portal visible={question} elevation={200} dialog={{}}>
          <Text>question</Text>
        </Portal>
      </>
    );
    const readable = () =>
      ['page', 'bar', 'drawer', 'question'].filter((text) => {
        // Climbs to the nearest ancestor that sets the property, which is the view of the layer or
        // of the page. A text that isn't drawn gives null and so doesn't count as readable.
        const areaOf = (node: ReturnType<typeof screen.queryByText>): unknown =>
          node && (node.props.importantForAccessibility ?? areaOf(node.parent));
        return areaOf(screen.queryByText(text, { includeHiddenElements: true })) === 'auto';
      });
    const { rerender } = await render(layers(false, false));
    expect(readable()).toEqual(['page', 'bar']);
    await rerender(layers(true, false));
    // The drawer at 9999 covers the page at 0 and the bar at 9, but not itself: only what lies
    // strictly lower is covered.
    expect(readable()).toEqual(['drawer']);
    await rerender(layers(true, true));
    // Floors are compared before elevations, so the question at 200 on floor 2 covers the drawer
    // at 9999 on floor 0.
    expect(readable()).toEqual(['question']);
    await rerender(layers(false, false));
    expect(readable()).toEqual(['page', 'bar']);
  });

  it('draws in front where it stands when no host is above', async () => {
    await render(
      <Portal visible elevation={3}>
        <Text>layer</Text>
      </Portal>,
    );
    expect(StyleSheet.flatten(screen.getByText('layer').parent?.props.style)).toMatchObject({ position: 'absolute', zIndex: 3 });
  });

  describe('the back button', () => {
    const listeners = new Set<() => unknown>();
    beforeEach(() => {
      listeners.clear();
      jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
        // Each subscription gets a wrapper of its own, so removing one leaves the others in the
        // set.
        const press = () => listener({ timeStamp: 0 } as never);
        listeners.add(press);
        return { remove: () => void listeners.delete(press) };
      });
    });
    // Calling the newest listener is enough: it reports the press as handled, and the system then
    // asks no older one.
    const goBack = () => act(() => void Array.from(listeners).at(-1)?.());
    const closed: string[] = [];
    const close = (name: string) => () => void closed.push(name);
    afterEach(() => closed.splice(0));

    it('closes the topmost layer; one opened from within another lies above it', async () => {
      const layers = (isMenuOpen: boolean) => (
        <Portal visible elevation={100} onCloseRequest={close('modal')}>
          <Portal visible={isMenuOpen} elevation={2} onCloseRequest={close('menu')}>
            <Text>layer</Text>
          </Portal>
        </Portal>
      );
      const { rerender } = await render(layers(true));
      // The inner portal reads 100 from the layer around it and adds its own 2.
      expect(StyleSheet.flatten(screen.getByText('layer').parent?.props.style)).toMatchObject({ zIndex: 102 });
      // A child's effects run first, so the modal is registered after the menu. Closing goes by
      // floor and elevation instead of that order, and 102 wins over 100.
      await goBack();
      await rerender(layers(false));
      await goBack();
      expect(closed).toEqual(['menu', 'modal']);
      await rerender(<View />);
      // A listener left behind would swallow later presses, as it reports them handled even with
      // no layer open.
      expect(listeners.size).toBe(0);
    });

    it('reaches nothing behind a question that the app asks in front of its screens', async () => {
      const layers = (onCloseRequest?: () => void) => (
        <>
          <Portal visible elevation={200} dialog={{}} onCloseRequest={onCloseRequest} />
          {app(<Portal visible elevation={9999} dialog={{}} onCloseRequest={close('drawer')} />)}
        </>
      );
      const { rerender } = await render(layers(close('question')));
      await goBack();
      expect(closed).toEqual(['question']);
      // A dialog without a close callback stays among the closable layers. Its close does nothing,
      // but the press ends there and doesn't reach the drawer.
      await rerender(layers()); // it must be answered
      await goBack();
      expect(closed).toEqual(['question']);
    });

    it('leaves the layers of a covered screen, which are not seen, as they are', async () => {
      const changed: (() => void)[] = [];
      const screenBelow = {
        isFocused: jest.fn(() => true),
        addListener: (_: string, listener: () => void) => {
          changed.push(listener);
          return () => undefined;
        },
      };
      await render(
        <NavigationContext value={screenBelow as unknown as NavigationProp<ParamListBase>}>
          {app(
            <Portal visible dialog={{}} onCloseRequest={close('drawer')}>
              <Text>layer</Text>
            </Portal>,
          )}
        </NavigationContext>,
      );
      expect(listeners.size).toBe(1);
      screenBelow.isFocused.mockReturnValue(false);
      // The mock's new answer draws nothing by itself; telling the subscribers makes the portal
      // ask isFocused again.
      await act(() => changed.forEach((tell) => tell()));
      expect([listeners.size, screen.queryByText('layer')]).toEqual([0, null]);
      // This throws if the content has been unmounted: a covered layer is hidden but keeps its
      // state.
      screen.getByText('layer', { includeHiddenElements: true });
    });
  });

  it('a dialog that goes leaves the focus in the one that has replaced it, which gives it back', async () => {
    const focused: unknown[] = [];
    jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation((element) => focused.push(element));
    const button = createRef<ViewElement>();
    // The second dialog names no opener, so it takes what was remembered last: the view of the
    // first dialog, which had just taken the focus.
    const dialogs = (...open: string[]) => (
      <>
        <View ref={button} />
        {['first', 'second'].map((name) => (
          <Portal key={name} visible={open.includes(name)} dialog={{ opener: name === 'first' ? button : undefined }} />
        ))}
      </>
    );
    const { rerender } = await render(dialogs('first'));
    await rerender(dialogs('first', 'second'));
    focused.splice(0);
    await rerender(dialogs('second'));
    // The first dialog hands its opener, the button, to the second one and sends no focus itself.
    expect(focused).toEqual([]);
    await rerender(dialogs());
    expect(focused).toEqual([button.current]);
  });

  it.each([
    [true, 'button'],
    [false, 'row'],
  ])('the focus goes back to the button that was pressed in the opener: %s', async (isWithin, expected) => {
    const focused: string[] = [];
    jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation((view) => focused.push((view as { id?: string }).id ?? ''));
    const opener = { current: { id: 'row', contains: () => isWithin } as unknown as ViewElement };
    const page = (visible: boolean) => (
      <TestProvider>
        <Box testID="button" onPress={() => {}} />
        <Portal visible={visible} dialog={{ opener }} />
      </TestProvider>
    );
    const { rerender } = await render(page(false));
    await fireEvent.press(screen.getByTestId('button'), { currentTarget: { id: 'button' } });
    await rerender(page(true));
    await rerender(page(false));
    // Only the last entry counts, since the dialog recorded a focus of its own when it opened.
    expect(focused.at(-1)).toBe(expected);
  });

  it('each dialog gives the focus back to what was pressed to open it, but not on a screen that has been left', async () => {
    const focused: string[] = [];
    jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation((view) => focused.push((view as { id?: string }).id ?? ''));
    const press = (id: string) => fireEvent.press(screen.getByTestId(id), { currentTarget: { id } });
    let isFocused = true;
    const navigation = { isFocused: () => isFocused, addListener: () => () => undefined } as unknown as NavigationProp<ParamListBase>;
    // Depth 1 opens the drawer, depth 2 another dialog over it, each after a press that becomes
    // its opener.
    const pages = (depth: number) => (
      <NavigationContext value={navigation}>
        <TestProvider>
          <Box testID="page" onPress={() => {}} />
          <Portal visible={depth > 0} dialog={{}}>
            <Box testID="drawer" onPress={() => {}} />
          </Portal>
          <Portal visible={depth > 1} dialog={{}} />
        </TestProvider>
      </NavigationContext>
    );
    const { rerender } = await render(pages(0));
    await press('page');
    await rerender(pages(1));
    await press('drawer');
    await rerender(pages(2));
    focused.splice(0);
    await rerender(pages(1));
    expect(focused).toEqual(['drawer']);
    await rerender(pages(0));
    // The drawer noted its opener when it opened, so the later press inside it doesn't replace the
    // page.
    expect(focused).toEqual(['drawer', 'page']);

    await press('page');
    await rerender(pages(1));
    focused.splice(0);
    // No listener is told of this. The dialog's cleanup asks isFocused at the moment it runs, gets
    // false and offers the focus to nothing.
    isFocused = false; // as the drawer goes
    await rerender(pages(0));
    expect(focused).toEqual([]);
  });
});
