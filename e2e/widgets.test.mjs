import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withHost } from './host.mjs';

const host = withHost();

/** Where something stands on the desk. */
const placeOf = async (element) => {
  const { x, y, width, height } = await element.boundingBox();
  return { x: x + width / 2, y: y + height / 2 };
};
const lift = async (page, element) => {
  const place = await placeOf(element);
  await page.mouse.move(place.x, place.y);
  await page.mouse.down();
  return place;
};

for (const theme of ['Aurelle', 'Solenne'])
  test(`a held tile follows the finger in every direction and changes places: ${theme}`, async () => {
    const { page, phone, close } = await host.openDesk(`/gallery#page=draggable-grid&theme=${theme}&language=EN`);
    const tile = (name) => phone.getByRole('button', { name });
    const says = (text) => phone.getByText(text).waitFor();
    await tile('Férias').click();
    await says('Opened: Férias');

    const start = await lift(page, tile('Férias'));
    await page.waitForTimeout(600);
    for (const [right, down] of [
      [0, 40],
      [40, 0],
      [40, 60],
      [180, 20],
    ]) {
      await page.mouse.move(start.x + right, start.y + down, { steps: 4 });
      await page.waitForTimeout(50);
      const { x, y } = await placeOf(tile('Férias'));
      assert.ok(Math.hypot(x - start.x - right, y - start.y - down) < 12, `${right}, ${down}: ${x - start.x}, ${y - start.y}`);
    }
    await page.mouse.up();
    await says('Order: Carro, Férias, Casa, Obras, Natal, Estudos'); // and not opened

    const control = phone.getByRole('slider', { name: 'Move' }).first();
    await control.press('ArrowDown');
    await says('Order: Carro, Casa, Férias, Obras, Natal, Estudos');
    assert.equal(await control.getAttribute('aria-valuetext'), '3 / 6');
    await close();
  });

test('a tile that is held low scrolls its page, and a quick drag moves none', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=draggable-grid&language=EN');
  const tile = phone.getByRole('button', { name: 'Férias' });
  const start = await lift(page, tile);
  await page.mouse.move(start.x + 150, start.y, { steps: 4 });
  await page.mouse.up();
  assert.deepEqual(await placeOf(tile), start);

  await lift(page, tile);
  await page.waitForTimeout(600);
  for (let step = 1; step <= 60; step++) await page.mouse.move(start.x, start.y + Math.min(200, step * 10) + (step % 2));
  await phone.getByText('1 250,00 EUR').waitFor();
  assert.ok((await placeOf(phone.getByText('1 250,00 EUR'))).y < 0, 'the top of the page has left the screen');
  await page.mouse.up();
  await close();
});

test('a finger scrolls the page from any tile, and moves the tile that it has held', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=draggable-grid&language=EN', { hasTouch: true });
  const tile = phone.getByRole('button', { name: 'Obras' });
  const finger = await page.context().newCDPSession(page);
  const swipe = async (holdingTime) => {
    const { x, y } = await placeOf(tile);
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
    await page.waitForTimeout(holdingTime);
    for (let way = 10; way <= 100; way += 10) {
      await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: y - way }] });
      await page.waitForTimeout(16);
    }
    const moved = (await placeOf(tile)).y - y;
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await page.waitForTimeout(600); // the page runs out
    return moved;
  };
  const title = phone.getByText('1 250,00 EUR');
  const top = async () => (await placeOf(title)).y;
  const before = await top();
  await swipe(0);
  const scrolled = await top();
  assert.ok(scrolled < before - 50, `the page has moved by ${scrolled - before}`);
  assert.ok((await swipe(700)) < -50, 'the held tile follows');
  assert.equal(await top(), scrolled);
  await close();
});

test('pages turn by swipes, by their neighbours and by what is chosen outside', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=animated-carousels&language=EN');
  const slides = phone.getByRole('slider', { name: 'Page' });
  const isOn = async (carousel, number) => {
    for (let wait = 0; wait < 40 && (await slides.nth(carousel).getAttribute('aria-valuenow')) !== `${number}`; wait++)
      await page.waitForTimeout(50);
    assert.equal(await slides.nth(carousel).getAttribute('aria-valuenow'), `${number}`);
  };
  const isAt = async (carousel, number) => (await slides.nth(carousel).getAttribute('aria-valuenow')) === `${number}`;
  /** A swipe that comes while the pages still glide can be lost, as on a phone: then the next one counts. */
  const swipe = async (carousel, way, number) => {
    for (let tries = 0; tries < 4 && !(await isAt(carousel, number)); tries++) {
      await page.waitForTimeout(600);
      const start = await lift(page, slides.nth(carousel));
      await page.mouse.move(start.x + way, start.y, { steps: 5 });
      await page.mouse.up();
      for (let wait = 0; wait < 20 && !(await isAt(carousel, number)); wait++) await page.waitForTimeout(50);
    }
    await isOn(carousel, number);
  };
  await isOn(0, 3);
  await phone.getByRole('button', { name: '5', exact: true }).click();
  await isOn(0, 5);
  await swipe(0, 150, 4);

  await swipe(1, -150, 2); // the end of a swipe isn't a press
  const { x, y } = await placeOf(slides.nth(1));
  await page.mouse.click(x + 150, y);
  await isOn(1, 3);
  await swipe(0, 150, 3); // draws the whole page again
  await isOn(1, 3);
  await close();
});

test('a form opens its steps one after the other and gives all answers', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=step-forms&language=EN');
  await phone.getByRole('button', { name: 'Monthly' }).click();
  await phone.getByRole('textbox', { name: 'Amount' }).fill('50');
  await phone.getByRole('button', { name: /Starts/ }).click();
  await phone.getByRole('button', { name: 'Tomorrow' }).click();
  await phone.getByRole('button', { name: 'Continue' }).click();
  await phone.getByText('{"Frequency":{"value":"Monthly"},"Amount":{"value":"50"},"Date":{"value":"Tomorrow"}}').waitFor();
  await page.waitForTimeout(100);
  await close();
});

test('a sheet is pulled down to close', async () => {
  const { page, phone, close } = await host.openDesk('/gallery#page=bottom-sheet&language=EN');
  await phone.getByRole('button', { name: 'Confirmation' }).click();
  const start = await lift(page, phone.getByText('I confirm').first());
  await page.mouse.move(start.x, start.y + 280, { steps: 10 });
  await page.mouse.up();
  await phone.getByText('Closed 1 times').waitFor();
  await close();
});
