/*
 * Offers a menu for a page's address: open it in the browser, copy it, share it or cancel. The
 * hook returns a function that takes the address at the press, and the chosen index picks the
 * action to perform on it.
 */
import { useActionSheet } from '@expo/react-native-action-sheet';
import Clipboard from '@react-native-clipboard/clipboard';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { Linking } from 'react-native';
import Share from 'react-native-share';
import { errorText } from '#bridges/diagnostics.ts';

const openInBrowser = (address: string) => Linking.openURL(address).catch(noop);

const share = async (address: string) => {
  try {
    // With failOnCancel off, closing the share sheet is not an error, so the catch logs real
    // failures.
    await Share.open({ url: address, failOnCancel: false });
  } catch (error) {
    console.log('Error sharing URL:', errorText(error));
  }
};

/** What else can be done with the address of a page. */
export const useAddressMenu = () => {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  return (address: string): void => {
    // Cancel must stay last: its index, 4 - 1 = 3, is given to the sheet and also stands in for an
    // undefined choice.
    const actions = [
      { label: t('chatbot.inAppBrowser.openBrowser'), perform: openInBrowser },
      { label: t('chatbot.inAppBrowser.copyUrl'), perform: (text: string) => Clipboard.setString(text) },
      { label: t('chatbot.inAppBrowser.shareUrl'), perform: share },
      { label: t('chatbot.inAppBrowser.cancel'), perform: noop },
    ];
    showActionSheetWithOptions(
      { options: actions.map(({ label }) => label), cancelButtonIndex: actions.length - 1 },
      (index = actions.length - 1) => actions[index]?.perform(address),
    );
  };
};
