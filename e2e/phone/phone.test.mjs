// The bundles of `npm run bundle -- --fast`, each flow opened as on a phone.
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { openModule } from './openModule.mjs';

const OPENINGS = [
  { flow: 'R153', company: 'TVQ', texts: ['Despesas', 'Maiores gastos'] },
  { flow: 'R153', company: 'QX', texts: ['Despesas', 'Ver em lista'] },
  { flow: 'R139', company: 'TVQ', texts: ['Pergunte-me o que quiser, ou escolha um tema.', 'As minhas contas'] },
  { flow: 'R139', company: 'QX', texts: ['Tamsi', 'As minhas contas'] },
  { flow: 'R154', company: 'TVQ', texts: ['Nestra', 'Férias nos Açores'] },
  { flow: 'R154', company: 'QX', texts: ['Sprigo', 'Férias nos Açores'] },
];

describe('on a phone', { concurrency: 4 }, () => {
  for (const platform of ['android', 'ios'])
    for (const opening of OPENINGS)
      test(`${opening.flow} of ${opening.company} opens on ${platform}`, async () => {
        const problems = await openModule({ platform, ...opening });
        assert.ok(problems.length === 0, problems.join('\n\n'));
      });
});
