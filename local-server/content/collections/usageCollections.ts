import type { Collection } from './collection';

/** Logs of single events, sent without waiting for an answer. */
export const usageCollections = {
  'log-product-searches': {
    access: 'own',
    text: 'skinType country searchTerm',
    number: 'product_id',
    boolean: 'fromTop',
    json: 'query recommended_cat',
    one: { product: 'product-filters' },
  },
  'user-reported-db-mistakes': {
    access: 'own',
    text: 'language',
    number: 'product_id',
    boolean: 'name brand sub_group image ingredients_normalized consistency',
    json: 'originalData correction other',
    one: { product: 'product-filters' },
    drafts: true,
  },
  'log-app-shares': { access: 'own', text: 'activityType link' },
  'log-dynamic-links': {
    access: 'own',
    text: 'action url content type url_owner source medium',
    number: 'product_id post_id quiz_id',
  },
  'log-notifications': { access: 'own', text: 'notificationIdentifier type source', json: 'content' },
  'local-notifications-logs': { access: 'own', text: 'language notification_key time' },
  'buy-now-logs': {
    access: 'own',
    text: 'currency region store_group',
    number: 'price product_id',
  },
  'log-top-products': { access: 'own', number: 'product_id', json: 'content' },
  'log-missed-eans': { access: 'own', text: 'ean mode' },
  'log-ean-hits': { access: 'own', text: 'ean status mode' },
  'log-video-clicks': { access: 'own', text: 'video_id type', json: 'content' },
  'log-brand-searches': { access: 'own', text: 'skinType', number: 'brand_id brand' },
  'log-compare-products': {
    access: 'own',
    number: 'listName',
    boolean: 'fromDynamicLink isOwner',
    many: { products: 'product-filters', product_scans: 'product-scans' },
  },
} satisfies Record<string, Collection>;
