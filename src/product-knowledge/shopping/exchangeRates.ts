/**
 * Units of a currency that equal one euro, rounded; the currency picker offers these codes in this order.
 * They only have to be near enough for comparing products: the shop names the price that is paid.
 */
export const exchangeRates: Readonly<Record<string, number>> = {
  EUR: 1,
  USD: 1.17,
  GBP: 0.87,
  PLN: 4.25,
  CHF: 0.93,
  JPY: 180,
  AUD: 1.77,
  CAD: 1.62,
  CNY: 8.25,
  CZK: 24.3,
  DKK: 7.46,
  HUF: 385,
  NOK: 11.7,
  RON: 5.09,
  SEK: 10.9,
  UAH: 49,
  AED: 4.3,
  BRL: 6.3,
  HKD: 9.1,
  ILS: 3.8,
  INR: 104,
  KRW: 1700,
  MXN: 21.2,
  NGN: 1690,
  NZD: 2.02,
  SGD: 1.51,
  THB: 37.2,
  TRY: 49.5,
  TWD: 36.5,
  ZAR: 19.9,
};

export const getExchangeRates = async () => exchangeRates;
