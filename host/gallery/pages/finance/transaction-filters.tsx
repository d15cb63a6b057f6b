/*
 * Hosts the filter screen in a stack navigator of its own, which hands it its starting filters as
 * route parameters.
 */
import { Box } from '@component-factory/base';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StandInNavigation } from '@vantor/core/navigation';
import { AdvancedFilters } from '@vantor/dmm/transactions';

/**
 * Created once, outside `Page`: creating it during a render would yield new component types and
 * remount the screen.
 */
const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Sets a lower limit of 12.5 and no upper one.
 */
const FILTERS = { categoryIds: ['9'], amount: { min: 12.5 } };

/** Narrows a search of transactions; here applying the filters opens nothing. */
export const Page = () => (
  <StandInNavigation>
    <Box styles={{ height: 800, margin: '-16px' }}>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="filters" component={AdvancedFilters} initialParams={{ filters: FILTERS }} />
      </Navigator>
    </Box>
  </StandInNavigation>
);
