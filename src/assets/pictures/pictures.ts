import birdPattern from './birdPattern.svg';
import emptyProduct from './emptyProduct.svg';
import emptyProducts from './emptyProducts.svg';
import emptyState from './emptyState.svg';
import google from './google.svg';
import icon_hollow from './icon_hollow.svg';
import logo from './logo.svg';
import onboarding_1 from './onboarding_1.svg';
import onboarding_2 from './onboarding_2.svg';
import onboarding_3 from './onboarding_3.svg';
import scan from './scan.svg';
import sparkle from './sparkle.svg';
import splash_logo from './splash_logo.svg';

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
};

export type PictureName = keyof typeof pictures;
