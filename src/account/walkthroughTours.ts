/** The tours through the app's features, each with its slides in order. */
export const walkthroughTours = {
  all_slides: [
    'face_scanner_first',
    'routine_builder_templates',
    'routine_builder',
    'product_scheduling_application_guide',
    'routine_evaluator_1_general',
    'routine_goals',
    'routine_evaluator_2_timeline',
    'routine_evaluator_3_rest',
    'daily_tracking_1_routines',
    'daily_tracker_2_photos',
    'daily_tracker_3_mood_notes_calendar',
    'routine_player',
    'weather_alerts',
    'face_scanner_progress_tracker',
    'product_catalog_filters',
    'barcode_scanner',
    'ingredient_analyzer',
    'product_match_1_general',
    'product_match_details',
    'user_list',
    'shelf_analysis',
    'product_compatibility',
    'side_by_side_product_comparison',
    'adding_products_to_catalog',
    'reviews',
    'skincare_programs',
    'product_collections',
    'skincare_content',
    'routine_evaluator_advice',
  ],
  whatsNew: [
    'whatsNew_summary',
    'routine_builder_templates',
    'product_scheduling_application_guide',
    'routine_goals',
    'routine_evaluator_1_general',
    'routine_evaluator_2_timeline',
    'daily_tracking_1_routines',
    'daily_tracker_2_photos',
    'face_scanner_progress_tracker',
    'daily_tracker_3_mood_notes_calendar',
    'routine_player',
    'weather_alerts',
  ],
  profile_walkthrough: [
    'user_list',
    'shelf_analysis',
    'product_compatibility',
    'side_by_side_product_comparison',
  ],
  product_search: ['product_catalog_filters'],
  ingredient_analyzer: ['ingredient_analyzer'],
  compare_products: ['side_by_side_product_comparison'],
  add_to_catalog: ['adding_products_to_catalog'],
  product_results: ['product_match_1_general', 'product_match_details', 'reviews'],
  routine_builder_templates: ['routine_builder_templates'],
  routine_builder: ['routine_builder', 'product_scheduling_application_guide'],
  routine_evaluator: [
    'routine_evaluator_1_general',
    'routine_goals',
    'routine_evaluator_advice',
    'routine_evaluator_2_timeline',
    'routine_evaluator_3_rest',
  ],
  routine_player: ['routine_player'],
  daily_tracker: [
    'daily_tracking_1_routines',
    'daily_tracker_2_photos',
    'daily_tracker_3_mood_notes_calendar',
  ],
  collections: ['product_collections', 'skincare_programs', 'skincare_content'],
} as const;

export type TourKey = keyof typeof walkthroughTours;

export const onboarding_slide_keys = Object.keys(walkthroughTours) as TourKey[];

export const isTour = (key: string): key is TourKey => Object.hasOwn(walkthroughTours, key);

/** The progress of a user who has seen no tour. */
export const onboarding_progress_empty = Object.fromEntries(
  onboarding_slide_keys.map((key) => [key, false]),
) as Record<TourKey, false>;
