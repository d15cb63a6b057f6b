import { LayerHost, Platform } from '@component-factory/base';
import { inAurelle } from '@component-factory/components/testing';
import { PortalProvider } from '@gorhom/portal';
import { act, render, screen } from '@testing-library/react-native';
import { LiftedPage, ModalContextProvider, useModalContext } from './index.ts';

test('an Android phone’s screen reader reads the modal of such a page', async () => {
  jest.spyOn(Platform, 'is').mockImplementation((name) => name === 'android');
  let openModalError: ReturnType<typeof useModalContext>['openModalError'] | undefined;
  const Page = () => {
    ({ openModalError } = useModalContext());
    return null;
  };
  await render(
    <ModalContextProvider>
      <PortalProvider shouldAddRootHost={false}>
        <LayerHost>
          <LiftedPage>
            <Page />
          </LiftedPage>
        </LayerHost>
      </PortalProvider>
    </ModalContextProvider>,
    { wrapper: inAurelle },
  );
  await act(async () => openModalError?.('Not sent', 'Ok'));
  expect(screen.getByRole('button', { name: 'Ok' })).toBeTruthy();
});
