import type { BusinessUITheme } from '#theme/types/BusinessUITheme.ts';
import { authenticatorBlock } from './authenticatorBlock.ts';
import { contactButton } from './contactButton.ts';
import { hub } from './hub.ts';
import { pdfViewer } from './pdfViewer.ts';

export const SolenneBusinessUITheme: BusinessUITheme = { authenticatorBlock, hub, pdfViewer, contactButton };
