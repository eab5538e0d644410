import { getDuration, getDurationStr } from './durations';
import { setLanguage } from './i18n';
import { formatNumber, formatPercent, formatPrice, withCurrency } from './numbers';

afterEach(() => setLanguage('en'));

test('figures and durations are written as the language writes them', () => {
  const written = () => [4.25, 0.29 * 100, 200 / 3, 4].map((value) => formatNumber(value));
  expect([...written(), formatPercent(81.34), formatPercent('50.0'), formatPrice(3990.5)]).toEqual([
    '4.3',
    '29',
    '66.7',
    '4',
    '81.3%',
    '50.0%',
    '3990.50',
  ]);
  expect([getDuration(119.6), getDurationStr('3:05'), getDurationStr('soon')]).toEqual([
    '2 min 0 sec',
    '3 min 05 sec',
    '0 min 0 sec',
  ]);

  setLanguage('es');
  expect([...written(), formatPercent(81.34), formatPercent('50.0'), formatPrice(3990.5)]).toEqual([
    '4,3',
    '29',
    '66,7',
    '4',
    '81,3%',
    '50,0%',
    '3990,50',
  ]);
  expect(getDuration(75)).toBe('1 min 15 s');
  expect(withCurrency('12', '€')).toBe('12\u00a0€');
});
