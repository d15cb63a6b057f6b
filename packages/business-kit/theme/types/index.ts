export type { AuthenticatorBlockTheme } from './AuthenticatorBlockTheme.ts';
export type { BusinessUITheme } from './BusinessUITheme.ts';
export type { ContactButtonTheme } from './ContactButtonTheme.ts';
export type { HubTheme } from './HubTheme.ts';
export type { PdfAction, PdfActionName, PdfOverlayImage, PdfViewerTheme } from './PdfViewerTheme.ts';
