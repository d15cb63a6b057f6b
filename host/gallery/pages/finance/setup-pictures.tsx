import * as pictures from '@vantor/dmm/setup';
import { View } from 'react-native';

/** What new customers see of the finance manager. */
export const Page = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 }}>
    {Object.entries(pictures).map(([name, Picture]) => (
      <View key={name} style={{ width: 300, height: name.endsWith('Card') ? 266 : 430 }}>
        <Picture />
      </View>
    ))}
  </View>
);
