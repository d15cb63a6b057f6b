/*
 * Compares the two finished looks with each other. The first test separates shared component
 * records from those built per look, the second checks that both forms of a shadow agree.
 */
import { Aurelle } from './Aurelle.ts';
import { AurelleDark } from './AurelleDark.ts';

test('both looks share what no shadow or surface colours', () => {
  expect(Object.keys(Aurelle.components)).toHaveLength(88);
  expect(Object.keys(AurelleDark.components).toSorted()).toEqual(Object.keys(Aurelle.components).toSorted());
  // Compares by reference, so a record built anew for each look counts as its own even when its
  // contents are equal.
  const own = Object.entries(Aurelle.components).filter(([key, record]) => AurelleDark.components[key as 'button'] !== record);
  // These are the keys that the callback in createBrandTheme returns; adding or removing one there
  // changes this list.
  expect(own.map(([key]) => key).toSorted()).toEqual([
    'accountCard',
    'accountList',
    'badge',
    'banner',
    'breadcrumb',
    'callout',
    'cards',
    'categoryList',
    'checkbox',
    'footerContainer',
    'headerNavBar',
    'headerTitle',
    'inputField',
    'overlay',
    'popupMenu',
    'radio',
    'roundButton',
    'roundButtonExpanded',
    'transactionList',
  ]);
  expect(AurelleDark.typography).toBe(Aurelle.typography);
  expect(Aurelle.palette.global).toBe(Aurelle.colorPalette);
});

test('a shadow token and the box shadow of its number draw the same shadow', () => {
  for (const theme of [Aurelle, AurelleDark])
    for (const [name, { boxShadow }] of Object.entries(theme.shadows.tokens)) expect(theme.boxShadows[name as 'shadow_01']).toBe(boxShadow);
  // The look's shadow colour #2E3641 is 46, 54, 65 in decimal; the negative offset draws the
  // shadow above the element.
  expect(Aurelle.boxShadows.shadow_07).toBe('0px -8px 24px 0px rgba(46, 54, 65, 0.1)');
  // The eighth model takes the brand colour instead of the look's shadow colour, so it comes out
  // equal in both.
  expect(AurelleDark.boxShadows.shadow_08).toBe(Aurelle.boxShadows.shadow_08);
});
