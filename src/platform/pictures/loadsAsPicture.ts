/** Whether the address is a picture, tested with an image element, because CORS forbids `fetch` for most sites. */
export async function loadsAsPicture(address: string): Promise<boolean> {
  const picture = new Image();
  picture.src = address;
  return picture.decode().then(
    () => true,
    () => false,
  );
}
