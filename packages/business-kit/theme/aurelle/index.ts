import { createHubTheme } from '#theme/hub/createHubTheme.ts';
import type { BusinessUITheme } from '#theme/types/BusinessUITheme.ts';
import { authenticatorBlock } from './authenticatorBlock.ts';
import { contactButton } from './contactButton.ts';
import { pdfViewer } from './pdfViewer.ts';

export const AurelleBusinessUITheme: BusinessUITheme = {
  authenticatorBlock,
  hub: createHubTheme((first) => first),
  pdfViewer,
  contactButton,
};
