import { settings } from '@/platform/settings/settings';

const { banner, board } = settings.sharePictures;

/**
 * What can be shared: the place in the app that the link's path names, the texts of its preview (under
 * "globalModals.shareButtons") and the picture for things without one. Created links are recorded where `isRecorded`.
 */
export const shareLinkTypes = {
  shareProduct: { place: 'explore-stack/product-details', texts: 'shareProduct', prefix: 'item-' },
  sharePost: {
    place: 'content-stack/content-story',
    texts: 'sharePost',
    prefix: 'postId-',
    image: banner,
    isRecorded: true,
  },
  shareQuiz: {
    place: 'content-stack/content-quiz',
    texts: 'shareQuiz',
    prefix: 'quizId-',
    image: banner,
    isRecorded: true,
  },
  shareComparedList: {
    place: 'explore-stack/compare',
    texts: 'shareComparedList',
    prefix: 'item-',
    image: banner,
    isRecorded: true,
  },
  shareAppLink: { texts: 'shareAppLink', prefix: 'item-', image: banner, isRecorded: true },
  openAppOnboarding: {
    place: 'home-stack/home-screen',
    texts: 'shareAppLink',
    prefix: 'item-',
    image: banner,
    isRecorded: true,
  },
  openContent: {
    place: 'product-lists-stack/list',
    texts: 'shareAppLink',
    prefix: 'item-',
    image: banner,
    isRecorded: true,
  },
  boardCollab: {
    place: 'product-lists-stack/public-list-redeem',
    texts: 'boardCollab',
    prefix: 'id-',
    image: board,
  },
  boardView: { place: 'product-lists-stack/public-list', texts: 'boardView', prefix: 'id-', image: board },
  shareBrand: { place: 'home-stack/brand-profile', texts: 'shareBrand', prefix: 'item-' },
} as const satisfies Record<string, ShareLinkType>;

export interface ShareLinkType {
  place?: string;
  texts: string;
  prefix: string;
  image?: string;
  isRecorded?: true;
}

export type ShareType = keyof typeof shareLinkTypes;
