/** One picture in place of all those that the catalogue keeps of a product. */
export const pictureFields = <Link>(link: Link) => ({
  image_hero_link: link,
  image_list_link: link,
  image_main_link: link,
  image_thumbnail_link: link,
});
