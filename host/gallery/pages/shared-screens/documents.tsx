/*
 * Shows the PdfViewer in several set-ups, picked by button, and next to them a link that goes
 * through the chatbot's usePdfViewer. The chosen name selects a set of props from KINDS, which is
 * spread over the common ones.
 */
import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { usePdfViewer } from '@vantor/chatbot/documents';
import { PdfViewer, type PdfViewerProps } from '@vantor/core/pdf-viewer';
import { PDFLoadingSkeleton } from '@vantor/core/widgets/skeletons';
import { useState } from 'react';

const ACTION = { label: 'Accept' };
/**
 * Progress viewers take their button as action, while action viewers take primaryAction and may
 * add a secondary one. Only "Read to the end" sets lockButtonActionOnComplete, and "One page" has
 * its file extension in capitals.
 */
const KINDS: Record<string, PdfViewerProps> = {
  'Read to the end': {
    type: 'progress',
    resource: 'https://www.example.com/precario.pdf',
    action: ACTION,
    lockButtonActionOnComplete: true,
  },
  'One page': { type: 'progress', resource: 'https://www.example.com/ficha.PDF', action: ACTION },
  Broken: { type: 'action', resource: 'https://www.example.com/arquivo.pdf', primaryAction: ACTION },
  Notice: {
    type: 'action',
    resource: 'https://www.example.com/precario.pdf',
    primaryAction: ACTION,
    secondaryAction: { label: 'Later' },
    footNote: 'Nothing is final.',
    overlay: { visible: true, popout: true, text: 'Scroll down to read', label: 'Ok' },
  },
};

export const Page = () => {
  // Independent of the chosen kind: the linked address goes straight to openPdf, here with a query
  // after the file name.
  const { openPdf } = usePdfViewer();
  // Must be a key of KINDS, since type and resource come only from there. It is also the viewer's
  // key, so a new choice mounts a new viewer and drops what the old one held, even where two kinds
  // share a document.
  const [kind, setKind] = useState('Read to the end');
  return (
    <Box styles={{ flexDirection: 'column', gap: 12 }}>
      <Box styles={{ gap: 8, flexWrap: 'wrap' }}>
        {Object.keys(KINDS).map((name) => (
          <Button key={name} size="small" appearance="outline" onPress={() => setKind(name)}>
            {name}
          </Button>
        ))}
        <Button size="small" onPress={() => openPdf('https://www.example.com/precario.pdf?lang=pt')}>
          Linked
        </Button>
      </Box>
      <Box styles={{ height: 700, width: '100%' }}>
        <PdfViewer
          key={kind}
          mode="full"
          title="Price list"
          subtitle="Almost done"
          description="Please read and accept the conditions"
          disclaimer="Read until the end to continue"
          leftAction={<PdfViewer.BackAction />}
          rightAction={<PdfViewer.DownloadAction />}
          renderLoader={() => <PDFLoadingSkeleton />}
          {...KINDS[kind]}
        />
      </Box>
    </Box>
  );
};
