import type { Collection } from './collection';

const owned = (from: string) => ({ from, by: 'owner' });

/** The user, the profile and what the app keeps about its own use. */
export const accountCollections = {
  users: {
    access: 'own',
    text: 'uid email isoCountryCode share_code recent_activity installationId os deviceToken language',
    boolean: 'accountDeleted',
    many: { user_tags: 'user-tags' },
    index: 'uid',
    serverFields: 'uid email isoCountryCode',
    inner: true,
    back: {
      user_saved_lists: owned('user-saved-lists'),
      user_saved_products: owned('user-saved-products'),
      user_routines: owned('user-routines'),
      product_reviews: owned('product-reviews'),
      product_comparisons: owned('compare-products'),
      log_app_shares: owned('log-app-shares'),
      saved_contents: owned('user-saved-contents'),
      log_program_progresses: owned('log-program-progress'),
      log_program_lessons: owned('log-program-lessons'),
      log_quizzes: owned('log-quizzes'),
      velora_messages: owned('message-users'),
      log_store_modes: owned('log-store-modes'),
      log_skin_journeys: owned('log-skin-journeys'),
      log_journey_calibrations: owned('log-journey-calibrations'),
      daily_logs: owned('log-daily-logs'),
      log_tracker_routines: owned('log-tracker-routines'),
      log_journey_events: owned('log-journey-events'),
      log_photo_logs: owned('log-photo-logs'),
      log_log_phases: owned('log-log-phases'),
      program_session_ratings: owned('program-session-ratings'),
      program_ratings: owned('program-ratings'),
    },
  },
  'user-datas': {
    access: 'own',
    text: `uid name handle gender user_group language user_photo_url dob city country isoCountryCode country_code
      ip_country_code phoneRegion skinType skinTone melaninLevel melaninLevelExtraCondition dimension_sensitivity
      dimension_elasticity dimension_acne_proneness dimension_tone dimension_texture`,
    number: `age melaninLevelFitzpatrick app_version last_app_version initial_shelf_size current_routine_id
      countSavedLists countSavedProducts countCompared countReviews countShelf countProductClicks countReadContent
      countScans countSubmitted`,
    boolean: 'preliminaryQuestionsAnswered is_in_european_union',
    json: `skinConditions blacklisted whitelisted lifestyleChoices skinConcerns segment_data init_productNumber
      init_budget init_climate init_diet init_favoriteTexture init_fragrance init_hormonalMeds init_makeup init_period
      init_smoking init_age`,
    serverFields: 'uid country_code is_in_european_union',
    onePer: 'owner',
  },
  'user-tags': { access: 'catalogue', text: 'tag' },
  'log-onboardings': {
    access: 'own',
    text: 'name dob',
    boolean: 'goToQuiz faceScanner onboardingFinished onboardingSkipped',
    json: `onboarding_progress skinConcerns dimension_oiliness dimension_sensitivity dimension_elasticity
      dimension_acne_proneness dimension_tone dimension_texture`,
    onePer: 'owner',
  },
  'log-app-opens': {
    access: 'own',
    text: 'installationId os model brand manufacturer deviceName osBuildId locale ip_address getInstallReferrerAsync',
    json: 'osVersion deviceYearClass platformApiLevel locales',
  },
  'log-app-open-users': { access: 'own', text: 'log_date', json: 'session' },
  'global-messages': { access: 'catalogue', text: 'title message locale', drafts: true },
  'user-discovery-channels': { access: 'own', text: 'answer os', number: 'answer_index' },
  'user-satisfactions': { access: 'own', text: 'feedback', json: 'satisfaction' },
  notifications: { access: 'catalogue', text: 'campaign_name locale', json: 'notificationBody' },
  'message-users': {
    access: 'own',
    text: 'subject language',
    boolean: 'read readOnly',
    json: 'messages',
    serverFields: 'messages readOnly',
  },
  'user-face-scanners': {
    access: 'own',
    text: 'log_date reason',
    number: 'rating',
    boolean: 'is_comparison',
    json: 'input output',
    serverFields: 'input output reason is_comparison log_date',
    translated: true,
  },
  files: {
    access: 'own',
    inner: true,
    text: 'name hash mime url',
    number: 'size',
    json: 'formats',
  },
} satisfies Record<string, Collection>;
