export const bloodGroupOptions = ['O', 'A', 'B', 'AB'].flatMap((group) => [
  { id: `${group}-Positive`, name: `${group}-positive` },
  { id: `${group}-Negative`, name: `${group}-negative` },
]);

export const PAYMENT_METHOD = {
  MIZA: 0,
  VIRETA: 1,
  ICASH: 2,
  SADAD: 3,
  TADAWUL: 4,
  OTHER_PAYMENT: 5,
  STRIPE: 6,
} as const;
export const PAYMENT_STATUS = { FAILED: 0, SUCCESS: 1 } as const;
