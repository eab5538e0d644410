import { calculateConcernSegments, recalculateDimensionOnConcernChange } from './skinDimensions';

it.each([
  [[], 'resistant, elastic, clear, even tone, smooth'],
  [['concern_sensitized'], 'sensitive, elastic, clear, even tone, smooth'],
  [['concern_sensitized', 'concern_very_dry_skin'], 'very sensitive, elastic, clear, even tone, smooth'],
  [['concern_sensitive_skin', 'concern_very_dry_skin'], 'sensitive, elastic, clear, even tone, smooth'],
  [['concern_acne_scars'], 'resistant, elastic, clear, uneven tone, irregular'],
  [['concern_acne_scars', 'concern_hyperpigmentation'], 'resistant, elastic, clear, uneven tone, smooth'],
  [
    ['concern_fine_lines', 'concern_whiteheads'],
    'resistant, somewhat elastic, occasional breakout, even tone, smooth',
  ],
  [
    ['concern_wrinkles', 'concern_inflamed_acne', 'concern_pores'],
    'resistant, not elastic, congested, even tone, mostly smooth',
  ],
  [['concern_redness', 'concern_puffiness'], 'resistant, elastic, clear, even tone, smooth'],
])('derives the dimensions of %j', (concerns, expected) => {
  expect(Object.values(recalculateDimensionOnConcernChange(concerns)).join(', ')).toBe(expected);
});

it('changes no dimension when the concerns are no list', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  expect(recalculateDimensionOnConcernChange('concern_redness' as unknown as string[])).toEqual({});
  expect(log).toHaveBeenCalledWith('Expected new_concerns to be an array');
  log.mockRestore();
});

it('flags the dimensions that concerns touch', () => {
  expect(calculateConcernSegments(undefined)).toEqual({});
  expect(calculateConcernSegments(['concern_redness', 'concern_pores'])).toEqual({
    has_acne: false,
    has_sensitivity: true,
    has_texture_concerns: true,
    has_tone_concerns: false,
    has_aging_concerns: false,
  });
});
