import { StandInNavigation } from '@vantor/core/navigation';
import { VisualizationProfile } from '@vantor/nestra/notices/VisualizationProfile.tsx';
import { View } from 'react-native';

/** What customers see who are too young for the savings vaults. */
export const Page = () => (
  <StandInNavigation navigation={{ canOpen: () => true }}>
    <View style={{ height: 700, margin: -16 }}>
      <VisualizationProfile />
    </View>
  </StandInNavigation>
);
