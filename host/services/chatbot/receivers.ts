interface Receiver {
  telephone: string;
  prefix: string;
  hasMBWay: boolean;
}

/** Mobile numbers of the country can get money, but for those that end with 0. */
export const readReceiver = (number: string): Receiver => {
  const [, telephone] = /^(?:351)?(9\d{8})$/.exec(number) ?? [];
  if (!telephone) return { telephone: number, prefix: '', hasMBWay: false };
  return { telephone, prefix: '351', hasMBWay: !telephone.endsWith('0') };
};
