import { ScreenHelper } from '@component-factory/base';
import {
  CAFES_AND_PASTRY_SHOPS_ID,
  HAIRDRESSER_AND_BARBER_ID,
  LOANS_ID,
  RESTAURANTS_ID,
  TELECOM_ID,
  UTILITIES_ID,
} from '#constants/categoryIds.ts';
import { getCategoryName } from './getCategoryName.ts';

test.each([
  ['pt', LOANS_ID, 'Créditos e rendas', 'Créditos e\nrendas'],
  ['pt', HAIRDRESSER_AND_BARBER_ID, 'Cabeleireiro e barbeiro', 'Cabeleireiro\ne barbeiro'],
  ['pt', RESTAURANTS_ID, 'Restaurantes', 'Restaurantes'],
  ['pt', CAFES_AND_PASTRY_SHOPS_ID, 'Cafés e pastelarias', 'Cafés e pastelarias'],
  ['pt', TELECOM_ID, 'Telecomunicações', 'Tele\u200Bcomunicações'],
  ['en', CAFES_AND_PASTRY_SHOPS_ID, 'Cafés and pastry shops', 'Cafés and\npastry shops'],
  ['en', UTILITIES_ID, 'Water, power and gas', 'Water,\npower and gas'],
  ['en', TELECOM_ID, 'Telecommunications', 'Telecom'],
])('in %s, category %s: %s', (language, id, name, shown) => {
  expect(getCategoryName({ id, name }, language)).toBe(shown);
});

test('a word that is too long ends early where there is little room', () => {
  const telecom = { id: TELECOM_ID, name: 'Telecomunicações' };
  expect(getCategoryName(telecom, 'pt', true)).toBe('Telecom...');
  jest.spyOn(ScreenHelper, 'clientWidth', 'get').mockReturnValue(320);
  expect(getCategoryName(telecom, 'pt')).toBe('Telecom...');
});
