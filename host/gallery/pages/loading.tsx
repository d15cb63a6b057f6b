/*
 * Shows the two kinds of loader, one around a piece of content and one for the whole screen.
 * Buttons and loaders are linked only by the loader id, through LoadingService, so the ids must
 * match.
 */
import { GlobalLoader, Loader, LoadingService } from '@vantor/core/loading';
import { Button, Text, View } from 'react-native';
import type { GalleryPage } from '../types.ts';

/**
 * Asks the service at each press instead of keeping a flag of its own.
 */
const toggle = (loaderId: string) => (LoadingService.getLoading(loaderId) ? LoadingService.hide(loaderId) : LoadingService.show(loaderId));

const Content = () => (
  <View style={{ gap: 16, minHeight: 320 }}>
    <Button title="Load the list" onPress={() => toggle('gallery-list')} />
    <Loader loaderId="gallery-list">
      <Text>The list</Text>
    </Loader>
    <Button
      title="Load everything for two seconds"
      onPress={() => {
        LoadingService.show('gallery-screen');
        // Not tied to the component, so the loader is hidden even if the page is left within the
        // two seconds.
        setTimeout(() => LoadingService.hide('gallery-screen'), 2000);
      }}
    />
    <GlobalLoader loaderId="gallery-screen" color="#C2185B" />
  </View>
);

export const page: GalleryPage = { title: 'Loading', section: 'Shared screens', Content };
