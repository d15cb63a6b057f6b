/** What the finance manager's categories show in the conversation: the code of a picture is its place in the list. */
const PICTURES: readonly (readonly string[])[] = [
  [], // anything else
  ['1', '4'], // home
  ['2', '14', '15'], // telephone, devices, subscriptions
  ['3'], // water and power
  ['5'], // insurance
  ['7', '8'], // transport
  ['9'], // groceries
  ['10', '11'], // restaurants
  ['12', '13'], // shopping
  ['16', '17'], // leisure
  ['18', '19'], // health
  ['20'], // education
  ['21', '22'], // income
  ['23'], // savings
  ['24'], // taxes and fees
  ['26'], // cash
];

export const pictureOf = (categoryId: string): number =>
  Math.max(
    0,
    PICTURES.findIndex((categoryIds) => categoryIds.includes(categoryId)),
  );
