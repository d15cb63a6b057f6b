// The bundles of `npm run bundle -- --fast`, on a phone: a customer goes some way in each flow.
import assert from 'node:assert/strict';
import { availableParallelism } from 'node:os';
import { describe, test } from 'node:test';
import { openModule } from './openModule.mjs';

const CATEGORY = [
  'Gastou',
  '€/mês em média',
  'Ver todos os movimentos',
  'Mais opções: ',
  'Alterar categoria',
  'Criar categoria',
  'Despesa',
];
const ANALYSIS_START = ['Gastou', '6 meses', 'Mais opções', 'Início da análise', '15', 'Definir dia', 'A partir deste ciclo'];
const HISTORY = ['As minhas contas', 'Saldos', 'Mais opções', 'Histórico'];
const WITHDRAWAL = [
  'Ok',
  'Férias nos Açores',
  'Retirar dinheiro',
  20,
  'Continuar',
  'Conta Ordenado',
  'Conta Casa',
  'Continuar',
  'Confirmar',
];

/** What the customer presses or types, one after the other, and a text that only the last page has. */
const WAYS = [
  { flow: 'R153', company: 'TVQ', way: CATEGORY, end: 'Escolher ícone' },
  { flow: 'R153', company: 'TVQ', way: ANALYSIS_START, end: 'Estamos a atualizar a sua análise...' },
  { flow: 'R153', company: 'TVQ', way: ['2.700,00', 'Voltar', '€'], end: 'Data do movimento' },
  { flow: 'R153', company: 'QX', way: ['2.700,00', 'Voltar', 'EUR'], end: 'Data do movimento' },
  { flow: 'R139', company: 'TVQ', start: 'new', way: [], end: 'confirma sempre consigo' },
  { flow: 'R139', company: 'TVQ', way: HISTORY, end: 'A exibir: ' },
  { flow: 'R139', company: 'QX', way: HISTORY, end: 'A exibir: ' },
  { flow: 'R154', company: 'TVQ', way: WITHDRAWAL, end: 'Comprovativo' },
  { flow: 'R154', company: 'QX', way: WITHDRAWAL, end: 'Comprovativo' },
];

describe('on a phone', { concurrency: availableParallelism() }, () => {
  for (const platform of ['android', 'ios'])
    for (const way of WAYS)
      test(`${way.flow} of ${way.company} leads to "${way.end}" on ${platform}`, async () => {
        const problems = await openModule({ platform, ...way });
        assert.ok(problems.length === 0, problems.join('\n\n'));
      });
});
