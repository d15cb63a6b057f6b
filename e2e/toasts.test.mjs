import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

for (const theme of ['Aurelle', 'Solenne'])
  test(`a toast can be held, swiped away and followed by the next: ${theme}`, async () => {
    const { page, close } = await host.openDesk(`/gallery?page=toasts&theme=${theme}`);
    const toast = page.getByRole('alert');
    await page.getByRole('button', { name: 'Three in a row' }).first().click();
    await toast.getByText('First').waitFor();
    await toast.getByText('Second').waitFor();
    await toast.getByText('Third').waitFor();

    await page.getByRole('button', { name: 'Long' }).first().click();
    await toast.getByText('The money could not be moved').waitFor();
    const { x, y, width, height } = await toast.boundingBox();
    const [middle, start] = [x + width / 2, y + height / 2];
    await page.mouse.move(middle, start);
    await page.mouse.down();
    await page.waitForTimeout(300);
    assert.ok(await toast.isVisible(), 'a held toast stays');
    await page.mouse.move(middle, start - 40, { steps: 4 });
    await page.mouse.move(middle, start - 160, { steps: 4 });
    await page.mouse.up();
    await toast.waitFor({ state: 'hidden', timeout: 3000 });
    await close();
  });
