import { createHubTheme } from '#theme/hub/createHubTheme.ts';
import type { BusinessUITheme } from '#theme/types/BusinessUITheme.ts';
import { authenticatorBlock } from './authenticatorBlock.ts';
import { contactButton } from './contactButton.ts';
import { pdfViewer } from './pdfViewer.ts';

export const SolenneBusinessUITheme: BusinessUITheme = {
  authenticatorBlock,
  hub: createHubTheme((_, second) => second),
  pdfViewer,
  contactButton,
};
