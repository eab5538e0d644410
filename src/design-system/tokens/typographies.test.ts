import { getAndroidFontFamily, getFontWeightAndroid } from './fontFaces';
import { typographyOf } from './typographies';

it.each([
  ['text70M', 'Outfit-Medium'],
  ['text80R', 'Outfit-Regular'],
  ['text40BO', 'Outfit-Bold'],
  ['text70', 'Outfit-Light'],
  ['text40', 'Outfit-ExtraBold'],
  ['text65', 'Outfit-Regular'],
  ['text90', 'Outfit-Bold'],
  ['text70X', undefined],
  ['text55', undefined],
  ['h1', 'Outfit-Regular'],
  ['', 'Outfit-Regular'],
])('the preset %s is set in %s', (preset, face) => expect(getFontWeightAndroid(preset)).toBe(face));

it.each([
  [600, 'Outfit-SemiBold'],
  ['600', 'Outfit-SemiBold'],
  ['bold', 'Outfit-Regular'],
  [100, 'Outfit-Regular'],
  [0, undefined],
  ['', undefined],
])('the weight %s is the face %s', (weight, face) => expect(getAndroidFontFamily(weight)).toBe(face));

it('fills what a preset leaves open from the default one', () => {
  expect(typographyOf('text70M')).toEqual({ fontFamily: 'Outfit-Medium', fontSize: 16, lineHeight: 24 });
  expect(typographyOf('addLineHeight-20')).toEqual({
    fontFamily: 'Outfit-Regular',
    fontSize: 16,
    lineHeight: 20,
  });
  expect(typographyOf('label')).toEqual({ fontFamily: 'Outfit-Light', fontSize: 14, color: '$label' });
});
