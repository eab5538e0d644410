import { StatusBar, type ViewStyle } from 'react-native';

import { headerHeight } from '@/platform/device/screen';

import type { ColorToken, GroundToken } from '../colors/colorTable';
import { shadows, type ShadowToken } from '../tokens/shadows';
import { radii, spaces, type RadiusToken, type SpaceToken } from '../tokens/spaces';
import { withoutGaps, type Paints } from './styler';

type Space = SpaceToken | number;

/** Props that say how a box looks and where its content stands; every boxlike component of the kit takes them. */
export interface BoxTokens {
  padding?: Space;
  paddingH?: Space;
  paddingV?: Space;
  paddingT?: Space;
  paddingB?: Space;
  paddingL?: Space;
  paddingR?: Space;
  margin?: Space;
  marginH?: Space;
  marginV?: Space;
  marginT?: Space;
  marginB?: Space;
  marginL?: Space;
  marginR?: Space;
  gap?: Space;
  bg?: GroundToken;
  /** Colour of the text on the box: the background is shaded as far as that text needs to be readable. */
  carries?: ColorToken;
  br?: RadiusToken;
  /** Children side by side instead of one below the other. */
  row?: boolean;
  wrap?: boolean;
  center?: boolean;
  centerH?: boolean;
  centerV?: boolean;
  /** First and last child at the edges, the others evenly between them. */
  spread?: boolean;
  left?: boolean;
  right?: boolean;
  top?: boolean;
  bottom?: boolean;
  /** Takes the free space; a number is its share. */
  flex?: boolean | number;
  /** May get smaller than its content wants. */
  shrink?: boolean;
  selfCenter?: boolean;
  /** Covers its parent. */
  fill?: boolean;
  overflow?: boolean;
  hidden?: boolean;
  /** A border of one point, in `$outlineNeutral` or the named colour. */
  outline?: boolean | ColorToken;
  bottomLine?: boolean;
  addShadow?: boolean;
  shadow?: ShadowToken;
  roundedTop?: boolean;
  roundedBottom?: boolean;
  rounded?: boolean;
  useSafeArea?: boolean;
  /** With `useSafeArea`: also keeps clear of a transparent header. */
  addTop?: boolean;
}

export const boxTokenNames: Record<keyof BoxTokens, true> = {
  padding: true,
  paddingH: true,
  paddingV: true,
  paddingT: true,
  paddingB: true,
  paddingL: true,
  paddingR: true,
  margin: true,
  marginH: true,
  marginV: true,
  marginT: true,
  marginB: true,
  marginL: true,
  marginR: true,
  gap: true,
  bg: true,
  carries: true,
  br: true,
  row: true,
  wrap: true,
  center: true,
  centerH: true,
  centerV: true,
  spread: true,
  left: true,
  right: true,
  top: true,
  bottom: true,
  flex: true,
  shrink: true,
  selfCenter: true,
  fill: true,
  overflow: true,
  hidden: true,
  outline: true,
  bottomLine: true,
  addShadow: true,
  shadow: true,
  roundedTop: true,
  roundedBottom: true,
  rounded: true,
  useSafeArea: true,
  addTop: true,
};

const points = (space: Space | undefined) => (typeof space === 'string' ? spaces[space] : space);

type Alignment = 'center' | 'flex-start' | 'flex-end' | undefined;

const roundedRadius = 20;

function alignment(box: BoxTokens): Pick<ViewStyle, 'justifyContent' | 'alignItems'> {
  const across: Alignment =
    box.center || box.centerH ? 'center' : box.right ? 'flex-end' : box.left ? 'flex-start' : undefined;
  const down: Alignment =
    box.center || box.centerV ? 'center' : box.bottom ? 'flex-end' : box.top ? 'flex-start' : undefined;
  const [along, aside] = box.row ? [across, down] : [down, across];
  return { justifyContent: box.spread ? 'space-between' : along, alignItems: aside };
}

function corners(box: BoxTokens): ViewStyle {
  if (box.roundedTop) return { borderTopLeftRadius: roundedRadius, borderTopRightRadius: roundedRadius };
  if (box.roundedBottom)
    return { borderBottomLeftRadius: roundedRadius, borderBottomRightRadius: roundedRadius };
  if (box.rounded) return { borderRadius: roundedRadius };
  return { borderRadius: box.br && radii[box.br] };
}

export function buildBoxStyle(box: BoxTokens, { color, fill }: Paints): ViewStyle {
  const style: ViewStyle = {
    padding: points(box.padding),
    paddingHorizontal: points(box.paddingH),
    paddingVertical: points(box.paddingV),
    paddingTop: points(box.paddingT),
    paddingBottom: points(box.paddingB),
    paddingLeft: points(box.paddingL),
    paddingRight: points(box.paddingR),
    margin: points(box.margin),
    marginHorizontal: points(box.marginH),
    marginVertical: points(box.marginV),
    marginTop: points(box.marginT),
    marginBottom: points(box.marginB),
    marginLeft: points(box.marginL),
    marginRight: points(box.marginR),
    gap: points(box.gap),
    backgroundColor: box.bg && (box.carries ? fill(box.bg, box.carries) : color(box.bg)),
    flexDirection: box.row ? 'row' : undefined,
    flexWrap: box.wrap ? 'wrap' : undefined,
    flex: box.flex === true ? 1 : box.flex || undefined,
    flexShrink: box.shrink ? 1 : undefined,
    alignSelf: box.selfCenter ? 'center' : undefined,
    overflow: box.overflow || box.hidden ? 'hidden' : undefined,
    boxShadow: box.addShadow ? shadows.soft : box.shadow && shadows[box.shadow],
    ...alignment(box),
    ...corners(box),
  };
  if (box.fill) Object.assign(style, { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 });
  if (box.outline) {
    style.borderWidth = 1;
    style.borderColor = color(box.outline === true ? '$outlineNeutral' : box.outline);
  }
  if (box.bottomLine) {
    style.borderBottomWidth = 1;
    style.borderBottomColor = color('$line');
  }
  if (box.useSafeArea) {
    style.paddingBottom = 18;
    if (box.addTop) style.paddingTop = headerHeight + (StatusBar.currentHeight ?? 0);
  }
  return withoutGaps(style);
}
