/*
 * Draws a sectioned list of host calls, with one row for each entry of hostCalls. Pressing a row's
 * button hands its entry to callHost, and the outcome goes both into an alert and into the row's
 * own state, where it stays as the last result. Rows share no results with each other, but they do
 * share one stylesheet, built from the theme.
 */
import { Platform } from '@component-factory/base';
import { Button, HeaderTitle, Typography } from '@component-factory/components';
import { useEffect, useState } from 'react';
import { Alert, SectionList, StyleSheet, Text, View } from 'react-native';
import { createUseStylesheet } from '#screen-kit/brand/index.ts';
import { ContainerWhiteGrow } from '#screen-kit/containers/index.ts';
import { callHost, type Outcome } from './callHost.ts';
import { type HostCall, hostCalls } from './hostCalls.ts';

/**
 * Takes no values besides the theme, so rows drawn under the same theme reuse one build.
 */
const useStylesheet = createUseStylesheet(({ colorPalette: { color_01: neutral } }) =>
  StyleSheet.create({
    list: { paddingHorizontal: 16, paddingBottom: 32 },
    section: { paddingTop: 24, paddingBottom: 8, backgroundColor: neutral[50] },
    item: { gap: 8, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: neutral[70] },
    result: {
      padding: 12,
      borderRadius: 4,
      backgroundColor: neutral[60],
      color: neutral[400],
      fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }),
      fontSize: 12,
    },
  }),
);

/**
 * Holds the busy flag and the last outcome for one entry. A new run replaces the outcome only once
 * it has ended, so the earlier result stays readable meanwhile.
 */
const HostCallItem = ({ call }: { call: HostCall }) => {
  const styles = useStylesheet();
  const [isBusy, setIsBusy] = useState(false);
  const [last, setLast] = useState<Outcome>();

  // The button is disabled while this runs, so a row has one call under way at a time. When the
  // method throws or rejects with an Error, callHost still resolves, and the lines after it
  // release the button.
  const run = async () => {
    setIsBusy(true);
    const outcome = await callHost(call);
    setLast(outcome);
    setIsBusy(false);
    Alert.alert(`${call.name} ${outcome.hasFailed ? 'Error' : 'Result'}`, outcome.text, [{ text: 'OK' }]);
  };
  return (
    <View style={styles.item}>
      <Button fullWidth size="small" disabled={isBusy} onPress={() => void run()}>
        {call.name}
      </Button>
      <Typography appearance="body-75-01" fontStyle="italic">
        {call.description}
      </Typography>
      {last?.text ? (
        <>
          <Typography appearance="body-75-04">Last Result:</Typography>
          <Text style={styles.result}>{last.text}</Text>
        </>
      ) : null}
      {isBusy && <Typography appearance="body-75-01">Loading...</Typography>}
    </View>
  );
};

/** For developers: calls every method of the host's modules and shows its answers. */
export const NativeModuleTestPage = ({ additionalProps }: { additionalProps?: object }) => {
  const styles = useStylesheet();
  // Logs at the first drawing and again whenever a different object is passed.
  useEffect(() => console.log('additionalProps', additionalProps), [additionalProps]);
  return (
    <ContainerWhiteGrow>
      <HeaderTitle middleContent={{ title: 'Native Module Tests' }} />
      <SectionList
        sections={hostCalls}
        keyExtractor={({ name }) => name}
        renderSectionHeader={({ section: { title } }) => (
          <View style={styles.section}>
            <Typography appearance="subtitle-100-04" fontWeight="strong">
              {title}
            </Typography>
          </View>
        )}
        renderItem={({ item }) => <HostCallItem call={item} />}
        showsVerticalScrollIndicator={false}
        initialNumToRender={12}
        windowSize={101} // an item keeps its result while it is out of sight
        contentContainerStyle={styles.list}
      />
    </ContainerWhiteGrow>
  );
};
