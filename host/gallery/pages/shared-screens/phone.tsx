/*
 * Tries out what the phone offers: a web page in the second modal layer, permission requests for
 * one or two types at once, and voice recognition with a volume bar. Each permission block and the
 * voice block keep their own state through their own hook calls, so the blocks do not share
 * results.
 */
import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { useGetVolumePercentage, useVoiceRecognition } from '@vantor/core/phone';
import { useMultiLayerModalContext } from '@vantor/core/screen-kit';
import { WebViewModal } from '@vantor/core/screen-kit/browser';
import { type PermissionType, usePermission } from '@vantor/core/screen-kit/permissions';
import { useState } from 'react';

const Permission = ({ permissionTypes }: { permissionTypes: readonly PermissionType[] }) => {
  const [outcome, setOutcome] = useState('');
  const { permissionStatus, openRequestPermissions } = usePermission({
    permissionTypes,
    // Takes however many arguments the callback gets and joins them into one text, so the full
    // answer can be read on the page.
    onCloseModalCallback: (...answer) => setOutcome(answer.join(', ')),
  });
  return (
    <>
      <Button appearance="outline" onPress={() => void openRequestPermissions()}>
        {permissionTypes.join(', ')}
      </Button>
      <Typography>{`Status: ${permissionStatus ?? 'unknown'}. Outcome: ${outcome}`}</Typography>
    </>
  );
};

const Voice = () => {
  const { start, stop, reset, partialResult, result, volume, isRecording } = useVoiceRecognition();
  // Despite its name the value sets the width of the bar: 5 becomes 50%, while the bar's height
  // stays at 8.
  const height = useGetVolumePercentage(volume, { minVolumePercentage: 0.1 });
  // The final result wins over the partial one; the fallback sentence shows while both are empty.
  // The same button stops or starts, depending on isRecording.
  return (
    <>
      <Button onPress={() => void (isRecording ? stop() : start())}>{isRecording ? 'Stop' : 'Speak'}</Button>
      <Button appearance="outline" onPress={() => void reset()}>
        Forget
      </Button>
      <Box styles={{ width: `${height * 10}%`, height: 8, backgroundColor: '#888' }} />
      <Typography>{result || partialResult || 'Nothing was said'}</Typography>
    </>
  );
};

export const Page = () => {
  const { openSecondLayer } = useMultiLayerModalContext();
  return (
    <Box styles={{ flexDirection: 'column', gap: 12 }}>
      <Button onPress={() => openSecondLayer(<WebViewModal url="https://www.orvalis.example/agencias" />)}>Open a page</Button>
      <Permission permissionTypes={['readContacts']} />
      <Permission permissionTypes={['geolocation', 'microphone']} />
      <Voice />
    </Box>
  );
};
