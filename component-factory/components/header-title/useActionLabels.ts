import { useTheme } from '@component-factory/base';

const LABELS = { pt: { back: 'Voltar', close: 'Fechar' }, en: { back: 'Back', close: 'Close' } };

/** What a screen reader calls the icons that stand without a text. */
export const useActionLabels = () => LABELS[useTheme()?.locale.default.startsWith('en') ? 'en' : 'pt'];
