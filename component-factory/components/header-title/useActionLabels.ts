import { useTheme } from '@component-factory/base';

const LABELS = {
  pt: { back: 'Voltar', close: 'Fechar', clear: 'Limpar', loading: 'A carregar', progress: 'Progresso' },
  en: { back: 'Back', close: 'Close', clear: 'Clear', loading: 'Loading', progress: 'Progress' },
};

/** What a screen reader calls icons and animations that stand without a text. */
export const useActionLabels = () => LABELS[useTheme()?.locale.default.startsWith('en') ? 'en' : 'pt'];
