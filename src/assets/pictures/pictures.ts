import birdPattern from './birdPattern.svg';
import description_prev from './description_prev.svg';
import dummyProduct_back from './dummyProduct_back.svg';
import dummyProduct_front from './dummyProduct_front.svg';
import emptyProduct from './emptyProduct.svg';
import emptyProducts from './emptyProducts.svg';
import emptyState from './emptyState.svg';
import faceScanHorizontal from './faceScanHorizontal.svg';
import google from './google.svg';
import icon_hollow from './icon_hollow.svg';
import logo from './logo.svg';
import onboarding_1 from './onboarding_1.svg';
import onboarding_2 from './onboarding_2.svg';
import onboarding_3 from './onboarding_3.svg';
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
};

export type PictureName = keyof typeof pictures;
