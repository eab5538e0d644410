/** Fills all picture fields of a product with the same picture. */
export const pictureFields = <Link>(link: Link) => ({
  image_hero_link: link,
  image_list_link: link,
  image_main_link: link,
  image_thumbnail_link: link,
});
