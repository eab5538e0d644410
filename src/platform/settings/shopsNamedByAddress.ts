/** Two shops of the catalogue go by their web address; offers are filed under exactly this name. */
export const shopsNamedByAddress = {
  us: process.env.EXPO_PUBLIC_SHOP_ADDRESS_US ?? 'skincare-shop.example',
  gb: process.env.EXPO_PUBLIC_SHOP_ADDRESS_GB ?? 'beauty-shop.example',
} as const;
