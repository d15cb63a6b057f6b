/*
 * Shows LoaderContainer over an ordinary screen, with a small Redux store of its own in place of
 * the one around the page.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { interfaceInitialState } from '@vantor/core/state';
import { ContainerGrow, LoaderContainer } from '@vantor/core/screen-kit';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

/**
 * The reducer ignores its actions, so loading stays at 1 whatever is dispatched.
 */
const store = legacy_createStore(() => ({ appState: { interface: { ...interfaceInitialState, loading: 1 } } }));

export const Page = () => (
  <Provider store={store}>
    <Box styles={{ height: 600 }}>
      <ContainerGrow>
        <Typography>The screen below</Typography>
      </ContainerGrow>
      <LoaderContainer />
    </Box>
  </Provider>
);
