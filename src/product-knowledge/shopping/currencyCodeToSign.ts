const signs = new Map([
  ['USD', '$'],
  ['EUR', '€'],
  ['JPY', '¥'],
  ['GBP', '£'],
  ['AUD', 'A$'],
  ['CAD', 'C$'],
  ['CHF', 'CHF'],
  ['CNY', '¥'],
  ['SEK', 'kr'],
  ['NZD', 'NZ$'],
  ['PLN', 'zł'],
  ['SGD', 'S$'],
  ['HKD', 'HK$'],
  ['ZAR', 'R'],
  ['INR', '₹'],
  ['NGN', '₦'],
]);

export const currencyCodeToSign = (code: string) => signs.get(code) ?? code;
