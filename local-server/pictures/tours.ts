/*
 * Draws the 600 by 400 pictures for the slides of the app's tours. A table gives each slide a
 * layout, a colour and three icons; the layout draws the large card with the main icon, and two
 * small cards carry the others. Everything is composed on request from a few helpers that return
 * SVG fragments, with tints derived from the slide's one colour. Fragments are joined from back to
 * front, so their order decides what covers what.
 */
import { lighter } from './colors';
import { svg } from './svg';
import { tourIcons } from './tourIcons';

/**
 * Taken from the icon table itself, so a misspelt icon in a slide fails type checking instead of
 * drawing a broken path.
 */
type Icon = keyof typeof tourIcons;

type Layout = 'rows' | 'ring' | 'pair' | 'week';

/** What a slide of the app's tours shows: the layout of its card, the subject on it, and two small things beside it. */
type Slide = readonly [layout: Layout, color: string, subject: Icon, first: Icon, second: Icon];

const violet = '#6366f1';
const green = '#25a55a';
const blue = '#0284c7';
const pink = '#db2777';
const amber = '#d97706';

const slides: Readonly<Record<string, Slide>> = {
  face_scanner_first: ['ring', violet, 'scan-smiley', 'camera', 'drop'],
  routine_builder_templates: ['rows', green, 'stack', 'sparkle', 'list-checks'],
  routine_builder: ['rows', violet, 'list-plus', 'sun', 'moon'],
  product_scheduling_application_guide: ['week', blue, 'calendar-check', 'clock', 'repeat'],
  routine_evaluator_1_general: ['ring', green, 'target', 'chart-line-up', 'sparkle'],
  routine_goals: ['ring', green, 'target', 'chart-line-up', 'sparkle'],
  routine_evaluator_2_timeline: ['week', violet, 'chart-line-up', 'hourglass-medium', 'flag'],
  routine_evaluator_3_rest: ['ring', blue, 'puzzle-piece', 'flask', 'check'],
  routine_evaluator_advice: ['rows', amber, 'lightbulb', 'plus', 'swap'],
  daily_tracking_1_routines: ['rows', green, 'check-circle', 'fire', 'sun'],
  daily_tracker_2_photos: ['pair', pink, 'user', 'camera', 'magnifying-glass-plus'],
  daily_tracker_3_mood_notes_calendar: ['week', amber, 'smiley', 'note-pencil', 'calendar-blank'],
  routine_player: ['ring', violet, 'play', 'timer', 'hand-soap'],
  weather_alerts: ['rows', blue, 'cloud-sun', 'sun', 'wind'],
  face_scanner_progress_tracker: ['pair', violet, 'scan-smiley', 'chart-line-up', 'check'],
  product_catalog_filters: ['rows', violet, 'magnifying-glass', 'funnel', 'tag'],
  barcode_scanner: ['ring', blue, 'barcode', 'camera', 'heart'],
  ingredient_analyzer: ['rows', green, 'flask', 'camera', 'text-aa'],
  product_match_1_general: ['ring', green, 'hand-soap', 'heart', 'thumbs-up'],
  product_match_details: ['rows', pink, 'flask', 'warning', 'leaf'],
  user_list: ['rows', violet, 'bookmark-simple', 'heart', 'gift'],
  shelf_analysis: ['pair', blue, 'hand-soap', 'camera', 'sparkle'],
  product_compatibility: ['pair', green, 'flask', 'lightning', 'check'],
  side_by_side_product_comparison: ['pair', amber, 'hand-soap', 'scales', 'star'],
  adding_products_to_catalog: ['rows', blue, 'package', 'plus', 'barcode'],
  reviews: ['rows', amber, 'star', 'chat-circle-dots', 'thumbs-up'],
  skincare_programs: ['week', pink, 'graduation-cap', 'play', 'flower-lotus'],
  product_collections: ['pair', pink, 'hand-soap', 'heart', 'sparkle'],
  skincare_content: ['rows', violet, 'book-open', 'question', 'lightbulb'],
  whatsNew_summary: ['ring', pink, 'confetti', 'sparkle', 'gift'],
};

/** An icon of a family drawn on a square of 256, with its middle at a point. */
function icon(name: Icon, x: number, y: number, size: number, color: string): string {
  // SVG applies the rightmost transform first: the icon shrinks from its 256 square and is then
  // moved so that its middle meets the point. Size 54 at 300,128 gives a shift to 273,101 and a
  // scale of about 0.21.
  const corner = `translate(${x - size / 2} ${y - size / 2}) scale(${size / 256})`;
  return `<g transform="${corner}" fill="${color}"><path d="${tourIcons[name]}"/></g>`;
}

/**
 * The shadow is the same rectangle 10 lower, painted first, so a card takes up 10 more below than
 * its height says.
 */
const card = (x: number, y: number, width: number, height: number, radius = 28) =>
  `<rect x="${x}" y="${y + 10}" width="${width}" height="${height}" rx="${radius}" fill="#312e81" opacity=".12"/><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="#fff"/>`;

/**
 * Placed by its top left corner, whereas a disc is placed by its centre.
 */
const bar = (x: number, y: number, width: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="12" rx="6" fill="${color}"/>`;

const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

const layouts: Readonly<Record<Layout, (color: string, subject: Icon) => string>> = {
  rows: (color, subject) =>
    card(170, 60, 260, 280) +
    disc(300, 128, 44, lighter(color, 0.82)) +
    icon(subject, 300, 128, 54, color) +
    [196, 240, 284]
      .map((y, at) => {
        // How much of the 160 wide track is filled in this row. The fill is painted after the
        // track at the same x, so it must not be longer than 160.
        const length = [130, 96, 150][at]!;
        // A bar is 12 high, so adding 6 to y centres the disc on it. The share given to the tint
        // grows from 0 to 0.3 and 0.6 down the rows.
        return `${disc(212, y + 6, 14, lighter(color, 0.3 * at))}${bar(240, y, 160, lighter(color, 0.85))}${bar(240, y, length, lighter(color, 0.3 * at))}`;
      })
      .join(''),
  // The coloured arc starts at the top of the ring, 300,98, and its two flags make it take the
  // long way round, clockwise. It ends at 225.8,151.9 after about 288 degrees, four fifths of the
  // circle. That end point is worked out for radius 78, so it must change along with the radius.
  ring: (color, subject) =>
    `${card(180, 60, 240, 280)}<g fill="none" stroke-width="18" stroke-linecap="round"><circle cx="300" cy="176" r="78" stroke="${lighter(color, 0.82)}"/><path d="M300,98a78,78 0 1 1 -74.2,53.900" stroke="${color}"/></g>${icon(subject, 300, 176, 76, color)}${bar(240, 284, 120, lighter(color, 0.5))}${bar(264, 306, 72, lighter(color, 0.82))}`,
  // Two cards of 172 with a gap of 20 between them, centred on x 300. The right one gets the full
  // colour and the longer bar, 112 of 124 against 70.
  pair: (color, subject) =>
    [
      [118, lighter(color, 0.45), 70],
      [310, color, 112],
    ]
      .map(([x, ink, length]) => {
        // The rows above mix numbers and strings, so each value has the type of both; the
        // conversions here and below settle the type and leave the value unchanged.
        const left = Number(x);
        const middle = left + 86;
        return `${card(left, 70, 172, 260)}<rect x="${left + 16}" y="86" width="140" height="140" rx="18" fill="${lighter(color, 0.85)}"/>${icon(subject, middle, 156, 88, String(ink))}${bar(left + 24, 250, 124, lighter(color, 0.85))}${bar(left + 24, 250, Number(length), String(ink))}${bar(left + 24, 280, 84, lighter(color, 0.85))}`;
      })
      .join(''),
  // The 14 discs form two rows of seven: the remainder gives the column, the whole part of the
  // division the row. The first 9 cycle through three strong tints, filling the first row and two
  // places of the second; the other five stay pale.
  week: (color, subject) =>
    card(130, 70, 340, 260) +
    disc(190, 128, 34, lighter(color, 0.82)) +
    icon(subject, 190, 128, 42, color) +
    bar(244, 110, 160, lighter(color, 0.5)) +
    bar(244, 134, 104, lighter(color, 0.82)) +
    Array.from({ length: 14 }, (_, at) =>
      disc(
        172 + (at % 7) * 43,
        210 + Math.floor(at / 7) * 54,
        16,
        lighter(color, at < 9 ? (at % 3) * 0.2 : 0.85),
      ),
    ).join(''),
};

/** The picture of a slide; it says what the slide is about without a word in any language. */
export function drawTourSlide(name: string): string | undefined {
  if (!Object.hasOwn(slides, name)) return undefined;
  const [layout, color, subject, first, second] = slides[name]!;
  // With x2 and y2 both at 1, the gradient runs from the top left corner to the bottom right one.
  const ground = `<defs><linearGradient id="sky" x2="1" y2="1"><stop offset="0" stop-color="${lighter(color, 0.78)}"/><stop offset="1" stop-color="${lighter(color, 0.5)}"/></linearGradient></defs><rect width="600" height="400" fill="url(#sky)"/>`;
  // Each icon sits in the middle of its 84 wide card: 450 plus 42 gives 492, and 66 plus 42 gives
  // 108.
  const besides = `${card(450, 48, 84, 84, 26)}${icon(first, 492, 90, 46, color)}${card(66, 262, 84, 84, 26)}${icon(second, 108, 304, 46, color)}`;
  // The small cards come last because they overlap the edges of the wider layouts; the week card,
  // for one, reaches x 470, while a small card begins at 450.
  return svg(600, 400, ground + layouts[layout](color, subject) + besides);
}
