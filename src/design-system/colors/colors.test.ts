import { darkColorScheme, lightColorScheme } from './colorTokens';
import { colorsUILib } from './palette';
import { colorIn, type ColorMode, type ColorToken } from './colorTable';
import { fillIn, inkIn } from './readable';
import { withAlpha } from './withAlpha';

const modes: ColorMode[] = ['light', 'dark'];

function contrast(one: string, other: string): number {
  const luminance = (hex: string) => {
    const [red, green, blue] = [1, 3, 5].map((at) => {
      const share = parseInt(hex.slice(at, at + 2), 16) / 255;
      return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
  };
  const [low, high] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (high! + 0.05) / (low! + 0.05);
}

describe('colour tokens', () => {
  it('hold the whole palette and both schemes', () => {
    expect(Object.keys(colorsUILib)).toHaveLength(283);
    expect(Object.keys(lightColorScheme)).toHaveLength(42);
    expect(Object.keys(darkColorScheme).sort()).toEqual(Object.keys(lightColorScheme).sort());
    expect(Object.values({ ...colorsUILib, ...lightColorScheme, ...darkColorScheme })).not.toContain(
      undefined,
    );
  });

  it.each<[ColorToken, string, string]>([
    ['$backgroundDefault', '#FCFCFC', '#171717'],
    ['$green', '#e6fcef', 'rgba(44, 188, 103, 0.2)'],
    ['$red_darker', '#fee2e2', 'rgba(248, 113, 113, 0.25)'],
    ['$overlayBlack', 'rgba(23, 23, 23, 0.5)', 'rgba(23, 23, 23, 0.5)'],
    ['$transparent', 'transparent', 'transparent'],
    ['violet40', '#818cf8', '#818cf8'],
  ])('%s is %s in the light mode and %s in the dark one', (token, light, dark) => {
    expect(modes.map((mode) => colorIn(mode, token))).toEqual([light, dark]);
  });

  it('let colours through, whatever they are written as', () => {
    expect(withAlpha('#FF0080', 0.5)).toBe('rgba(255, 0, 128, 0.5)');
    expect(withAlpha('rgba(1, 2, 3, 0.9)', 0.2)).toBe('rgba(1, 2, 3, 0.2)');
    expect(withAlpha('transparent', 0.2)).toBe('transparent');
  });
});

describe('text', () => {
  const inks: ColorToken[] = [
    '$textDefault',
    '$textNeutral',
    '$textNeutralLight',
    '$textPrimary',
    '$textSuccess',
    '$textWarning',
    '$textDanger',
    '$textGeneral',
    '$textMajor',
    '$label',
    '$body',
    '$iconSuccess',
    'red30',
    'amber30',
  ];
  const grounds: ColorToken[] = [
    '$backgroundDefault',
    '$backgroundElevated',
    '$backgroundNeutral',
    '$backgroundGeneralMedium',
    '$backgroundInverted',
  ];

  it.each(modes)('can be read on every ground of the %s mode', (mode) => {
    for (const ink of inks) {
      for (const ground of ['$backgroundDefault', '$backgroundDefaultLight'] as const)
        expect(contrast(inkIn(mode, ink), colorIn(mode, ground))).toBeGreaterThanOrEqual(4.5);
      for (const ground of grounds)
        expect(contrast(inkIn(mode, ink, { ground }), colorIn(mode, ground))).toBeGreaterThanOrEqual(4.5);
    }
  });

  it.each(modes)('can be read on filled buttons of the %s mode', (mode) => {
    for (const ground of [
      '$backgroundPrimaryHeavy',
      '$backgroundSuccessHeavy',
      '$backgroundWarningHeavy',
    ] as const)
      expect(
        contrast(fillIn(mode, ground, '$textDefaultLight'), colorIn(mode, '$textDefaultLight')),
      ).toBeGreaterThanOrEqual(4.5);
  });

  it('keeps colours that can be read, and those meant for another ground', () => {
    expect(inkIn('light', '$textPrimary')).toBe('#4f46e5');
    expect(inkIn('light', 'white')).toBe('#FFFFFF');
  });
});
