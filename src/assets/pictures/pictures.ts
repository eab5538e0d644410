import almond_size from './amounts/almond_size.svg';
import cherry_size from './amounts/cherry_size.svg';
import coin_size from './amounts/coin_size.svg';
import cotton_pad from './amounts/cotton_pad.svg';
import dab from './amounts/dab.svg';
import drops from './amounts/drops.svg';
import evening from './amounts/evening.svg';
import grape_size from './amounts/grape_size.svg';
import morning from './amounts/morning.svg';
import morning_and_evening from './amounts/morning_and_evening.svg';
import pea_size from './amounts/pea_size.svg';
import rice_grain from './amounts/rice_grain.svg';
import sheet_mask from './amounts/sheet_mask.svg';
import spritz from './amounts/spritz.svg';
import teaspoon_size from './amounts/teaspoon_size.svg';
import birdPattern from './birdPattern.svg';
import blob from './blob.svg';
import description_prev from './description_prev.svg';
import friends from './discovery/friends.png';
import instagram from './discovery/instagram.png';
import other from './discovery/other.png';
import search from './discovery/search.png';
import store from './discovery/store.png';
import tiktok from './discovery/tiktok.png';
import dummyProduct_back from './dummyProduct_back.svg';
import dummyProduct_front from './dummyProduct_front.svg';
import emptyProduct from './emptyProduct.svg';
import emptyProducts from './emptyProducts.svg';
import emptyState from './emptyState.svg';
import area_cheeks from './faceScanner/area_cheeks.svg';
import area_eyes from './faceScanner/area_eyes.svg';
import area_forehead from './faceScanner/area_forehead.svg';
import area_mouth from './faceScanner/area_mouth.svg';
import area_nose from './faceScanner/area_nose.svg';
import area_overall from './faceScanner/area_overall.svg';
import face_eye from './faceScanner/eye.svg';
import face_forehead from './faceScanner/forehead.svg';
import face_front from './faceScanner/front.svg';
import face_left from './faceScanner/left.svg';
import face_mouth_nose from './faceScanner/mouth_nose.svg';
import face_right from './faceScanner/right.svg';
import faceScanHorizontal from './faceScanHorizontal.svg';
import google from './google.svg';
import heartBalloon from './heartBalloon.svg';
import icon_hollow from './icon_hollow.svg';
import logo from './logo.svg';
import onboarding_1 from './onboarding_1.svg';
import onboarding_2 from './onboarding_2.svg';
import onboarding_3 from './onboarding_3.svg';
import pao from './pao.svg';
import photoGuide from './photoGuide.svg';
import programSunrise from './programSunrise.svg';
import programWelcome from './programWelcome.svg';
import region from './region.svg';
import scan from './scan.svg';
import sparkle from './sparkle.svg';
import splash_logo from './splash_logo.svg';
import success from './success.svg';

/** The app's own pictures. They show on light and dark ground alike; `icon_hollow` is there to be tinted. */
export const pictures = {
  emptyProducts,
  emptyProduct,
  emptyState,
  sparkle,
  birdPattern,
  scan,
  logo,
  icon_hollow,
  splash_logo,
  google,
  onboarding_1,
  onboarding_2,
  onboarding_3,
  faceScanHorizontal,
  dummyProduct_front,
  dummyProduct_back,
  description_prev,
  success,
  /** For the question whether the app may use the location. */
  blob,
  region,
  /** An open jar: how long a product keeps after opening. */
  pao,

  /** What makes a photo of a face a good one. */
  photoGuide,
  /** The parts of a face that can be photographed, drawn to be visible over a camera's picture too. */
  face_front,
  face_left,
  face_right,
  face_forehead,
  face_mouth_nose,
  face_eye,

  /** Which part of the face a text is about. */
  area_overall,
  area_forehead,
  area_cheeks,
  area_eyes,
  area_nose,
  area_mouth,
  heartBalloon,

  /** For the start of the guided program. */
  programSunrise,
  programWelcome,

  /** How much of a product to take. */
  pea_size,
  almond_size,
  cherry_size,
  grape_size,
  coin_size,
  cotton_pad,
  drops,
  teaspoon_size,
  rice_grain,
  dab,
  spritz,
  sheet_mask,

  morning,
  evening,
  morning_and_evening,

  /** The answers to "How did you hear of Velora?", named as in the text tables. */
  'discovery/tiktok.png': tiktok,
  'discovery/instagram.png': instagram,
  'discovery/search.png': search,
  'discovery/store.png': store,
  'discovery/friends.png': friends,
  'discovery/other.png': other,
};

export type PictureName = keyof typeof pictures;
