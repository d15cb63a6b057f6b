import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import {
  ExpandableDrawer,
  type ExpandableDrawerHandle,
  Feedback,
  type FeedbackHandle,
  OverlayScreen,
  type OverlayScreenHandle,
} from '@vantor/core/widgets';
import { delay } from 'es-toolkit';
import { useRef, useState } from 'react';

const SUGGESTIONS = {
  usefulFeedbackChips: ['Fácil de usar', 'Rápido', 'Ajuda a poupar', 'Bonito'],
  uselessFeedbackChips: ['Difícil de usar', 'Lento', 'Faltam contas'],
};

/** The screen that they lie over. */
export const Page = () => {
  const feedback = useRef<FeedbackHandle>(null);
  const overlay = useRef<OverlayScreenHandle>(null);
  const drawer = useRef<ExpandableDrawerHandle>(null);
  const [told, setTold] = useState('');
  const tell = (what: string) => () => setTold((before) => `${before} ${what}`);
  return (
    <Box styles={{ position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' }}>
      <Box styles={{ flexDirection: 'column', gap: 12, padding: 16 }}>
        <Button size="medium" onPress={() => feedback.current?.show()}>
          Feedback
        </Button>
        <Button size="medium" appearance="outline" onPress={() => drawer.current?.show()}>
          Expandable drawer
        </Button>
        <Button size="medium" appearance="outline" onPress={() => overlay.current?.show()}>
          Overlay screen
        </Button>
        <Typography>{told}</Typography>
      </Box>
      <Feedback
        ref={feedback}
        title="O que acha das suas poupanças?"
        titleHeader="O seu comentário"
        feedbackSuggestions={SUGGESTIONS}
        onPressSend={async (submission) => {
          await delay(300);
          setTold(JSON.stringify(submission));
        }}
        onShow={tell('show')}
        onExpand={tell('expand')}
        onClose={tell('close')}
        onCloseEnd={tell('closed')}
      />
      <ExpandableDrawer ref={drawer} initialHeight={200} headerTitle="">
        <Button size="medium" onPress={() => drawer.current?.expand()}>
          Expand
        </Button>
      </ExpandableDrawer>
      <OverlayScreen ref={overlay} safeArea headerTitle="Decidir mais tarde">
        <Typography colorToken="primary-dark" textAlign="center">
          Over the screen
        </Typography>
      </OverlayScreen>
    </Box>
  );
};
