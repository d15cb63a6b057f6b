import { useTheme } from '@component-factory/base';

const LABELS = {
  pt: {
    back: 'Voltar',
    forward: 'Avançar',
    more: 'Mais opções',
    close: 'Fechar',
    clear: 'Limpar',
    loading: 'A carregar',
    progress: 'Progresso',
    info: 'Mais informações',
    move: 'Mover',
    page: 'Página',
  },
  en: {
    back: 'Back',
    forward: 'Forward',
    more: 'More options',
    close: 'Close',
    clear: 'Clear',
    loading: 'Loading',
    progress: 'Progress',
    info: 'More information',
    move: 'Move',
    page: 'Page',
  },
};

/** What a screen reader calls icons and animations that stand without a text. */
export const useActionLabels = () => LABELS[useTheme()?.locale.default.startsWith('en') ? 'en' : 'pt'];
