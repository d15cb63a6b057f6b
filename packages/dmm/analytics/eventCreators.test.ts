import { DmmFirebaseActionEventsCreators as actions, DmmFirebaseScreenEventsCreators as screens } from './eventCreators.ts';

const mockLogEvent = jest.fn(async (_name: string, _event: string) => undefined);
jest.mock('../../core/bridges/hostModules.ts', () => ({
  NativeModuleFirebaseEvents: { logEventAsync: (name: string, event: string) => mockLogEvent(name, event) },
}));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockLogEvent.mockClear();
});

const sent = () => mockLogEvent.mock.calls.map(([name, event]): [string, unknown] => [name, JSON.parse(event)]);

const home = { item_category: 'dmm', item_type: 'dmm-home', screen_name: 'gerir', isPropagateToClickStream: true };
const budgets = { ...home, item_type: 'dmm-orcamentos' };

it.each([
  ['no more than its own fields', () => actions.generalView.details(), { ...home, eName: 'detalhes' }],
  [
    'its label, and the type of its page',
    () => actions.createGeneralBudget.activeNotifications('on'),
    { ...budgets, eName: 'ativar_notificacoes', eLabel: 'on', screen_name: 'gerir/orcamentos/criar-orcamento-geral' },
  ],
  [
    'the fixed label before the one given',
    () => actions.generalView.createBudget('other'),
    { ...home, eName: 'widgets_atividade', eLabel: 'orcamentos_criar' },
  ],
  [
    'the detail of the act beside a fixed label',
    () => actions.generalView.widgetBudgetError('', 'ciclo_atual'),
    { ...home, eName: 'widgets_atividade', eLabel: 'orcamentos_erro', eAction: 'ciclo_atual' },
  ],
  [
    'a type of its own on a page of another, and the suffix of the screen',
    () => actions.generalView.createGeneralBudget(undefined, undefined, 'x'),
    { ...budgets, eName: 'criar_orcamento_geral', screen_name: 'gerir/x' },
  ],
])('an action is sent with %s', (_, send, event) => {
  send();
  expect(sent()).toEqual([['custom_event', event]]);
});

it('a screen is sent with its path, and its suffix when there is one', () => {
  screens.categoryDetail('Restaurantes');
  screens.offCycleTransactions();
  const paths = ['gerir/detalhe/Restaurantes', 'geir/novo-ciclo-mensal'];
  expect(sent()).toEqual(
    paths.map((path) => ['screen_view', { screen_name: path, screen_class: path, eName: 'screen_view', isPropagateToClickStream: true }]),
  );
});
