/*
 * Shows a loader around one piece of content and another for the whole screen. The buttons never
 * touch the loaders directly: both sides meet in LoadingService under a shared id.
 */
import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { GlobalLoader, Loader, LoadingService } from '@vantor/core/loading';
import { ThemeText } from '../../ThemeText.tsx';

/**
 * Reads the current state from the service, so a press reverses whatever is in force at that
 * moment.
 */
const toggle = (loaderId: string) => (LoadingService.getLoading(loaderId) ? LoadingService.hide(loaderId) : LoadingService.show(loaderId));

/**
 * The timer outlives the page, so the id is released even after an early exit.
 */
const loadForAWhile = (loaderId: string) => {
  LoadingService.show(loaderId);
  setTimeout(() => LoadingService.hide(loaderId), 2000);
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', alignItems: 'flex-start', gap: 16, minHeight: 320 }}>
    <Button onPress={() => toggle('gallery-list')}>Load the list</Button>
    <Loader loaderId="gallery-list">
      <ThemeText>The list</ThemeText>
    </Loader>
    <Button onPress={() => loadForAWhile('gallery-screen')}>Load everything for two seconds</Button>
    <GlobalLoader loaderId="gallery-screen" color="#C2185B" />
  </Box>
);
