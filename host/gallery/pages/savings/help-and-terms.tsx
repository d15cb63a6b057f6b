/*
 * Hosts the savings pages in a PageStack of their own, starting from a plain menu with a button
 * for each page name. A press navigates by that name, which works because the same keys are
 * registered with the stack.
 */
import { useNavigation } from '@react-navigation/native';
import { PageStack } from '@vantor/core/navigation';
import { Button } from '@component-factory/components';
import { pages } from '@vantor/nestra/navigation/pages.ts';
import { NestraPaths } from '@vantor/nestra/routes/NestraPaths.ts';
import { NestraActions } from '@vantor/nestra/state/nestraSlice.ts';
import { View } from 'react-native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

const Home = () => {
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  useEffect(() => {
    // Sent when the menu mounts; dispatch keeps its identity, so re-renders don't send it again.
    dispatch(NestraActions.getInitOperationRequest({}));
  }, [dispatch]);
  return (
    <View style={{ paddingTop: 100 }}>
      {Object.keys(pages).map((name) => (
        <Button key={name} onPress={() => (navigate as (name: string) => void)(name)}>
          {name}
        </Button>
      ))}
    </View>
  );
};
/**
 * The menu also stands under the dashboard's path, so going there leads back to it. Its entries
 * follow the spread because later keys win over equal ones in pages.
 */
const all = { ...pages, home: () => Home, [NestraPaths.NESTRA_DASHBOARD]: () => Home } as object;

export const Page = () => (
  <View style={{ height: 800, margin: -16 }}>
    <PageStack pages={all as never} first={'home' as never} routes={Object.keys(all) as never} />
  </View>
);
