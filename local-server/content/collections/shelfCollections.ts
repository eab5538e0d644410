import type { Collection } from './collection';

/** What a user saves, scans, submits, compares and uses every day. */
export const shelfCollections = {
  'user-saved-lists': { access: 'own', text: 'listName emoji dynamicLink', boolean: 'public' },
  'user-saved-products': {
    access: 'own',
    text: 'opening expiration personal_note reminderId',
    number: 'pao personal_rating reminder review_id',
    boolean: 'in_use didReview',
    json: 'usage used_before',
    one: { product_details: 'product-filters', product_scan: 'product-scans' },
    many: { saved_lists: 'user-saved-lists' },
    index: 'product_details product_scan',
    onePer: 'product_details product_scan',
  },
  'product-scans': {
    access: 'own',
    text: 'name brand front_photo log_date',
    json: 'output',
    serverFields: 'output log_date',
    back: { saved_product: { from: 'user-saved-products', by: 'product_scan', single: true } },
    drafts: true,
  },
  'submitted-products': {
    access: 'own',
    text: `name brand category consistency country ean ingredients language message photoFront photoBack frontPhotoUrl
      backPhotoUrl`,
    number: 'price db_ean product_id',
    boolean: 'accepted add_automatically',
    json: 'brand_details extraInfo productDetails',
    one: { product_filter: 'product-filters', frontPhoto: 'files', backPhoto: 'files' },
    // The app sends `productDetails` too, which `product_filter` says better.
    serverFields: 'accepted message product_id product_filter productDetails frontPhoto backPhoto',
    translated: true,
    drafts: true,
  },
  'log-store-modes': {
    access: 'own',
    text: 'session log_date',
    many: { products: 'product-filters', scans: 'product-scans' },
  },
  'product-reviews': {
    access: 'shared',
    text: 'productCategory userSkinType userCountry texturePhoto',
    number: `product_id overall whenPurchase valueForMoney buyAgain improvedSkin didStop whyStop texture feelingSkin
      moisturizingEffect absorption shine underMakeup productFinish cleanserDetails cleanserDetailsMakeup1
      cleanserDetailsMakeup2 sunscreenInfo1 sunscreenInfo2 sunscreenInfo3`,
    boolean: 'productCategoryMistake',
    one: { product: 'product-filters' },
    index: 'product',
    onePer: 'product',
    privateFields: 'userCountry',
    serverFields: 'texturePhoto',
  },
  'compare-products': {
    access: 'shared',
    text: 'listName slug owner skinType language country dynamicLink',
    boolean: 'deleted',
    many: { products: 'product-filters', product_scans: 'product-scans' },
    index: 'slug',
    privateFields: 'owner',
    serverFields: 'owner dynamicLink',
  },
  'user-routines': {
    access: 'own',
    text: 'routineName creation_date emoji routine_goal',
    boolean: 'isDefault',
    json: 'product_order routine_order',
    many: { products: 'product-filters' },
    back: { routine_products: { from: 'user-routines-products', by: 'routine' } },
  },
  'user-routines-products': {
    access: 'own',
    number: 'routine_id product_id product_scan_id',
    boolean: 'is_scan',
    json: 'schedule tracking_props',
    one: { routine: 'user-routines', product: 'product-filters', product_scan: 'product-scans' },
    index: 'routine',
  },
  'log-tracker-routines': {
    access: 'own',
    text: 'log_date',
    number: 'routine routine_id',
    json: 'routine_log product_log',
    onePer: 'log_date',
  },
  'log-routine-notes': { access: 'own', text: 'log_date note' },
  'log-mood-ratings': { access: 'own', text: 'log_date rating' },
  'log-skin-ratings': { access: 'own', text: 'log_date', number: 'rating', json: 'skin_tags' },
  'weather-logs': {
    access: 'own',
    text: 'coordinates log_date city country log_time_utc',
    json: 'data full_data',
    index: 'coordinates',
  },
} satisfies Record<string, Collection>;
