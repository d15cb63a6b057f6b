import type { AuthenticatorBlockTheme } from './AuthenticatorBlockTheme.ts';
import type { ContactButtonTheme } from './ContactButtonTheme.ts';
import type { HubTheme } from './HubTheme.ts';
import type { PdfViewerTheme } from './PdfViewerTheme.ts';

/** The look of the kit's components in one brand. */
export type BusinessUITheme = {
  authenticatorBlock: AuthenticatorBlockTheme;
  hub: HubTheme;
  pdfViewer: PdfViewerTheme;
  contactButton: ContactButtonTheme;
};
