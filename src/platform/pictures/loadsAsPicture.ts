/** Whether the browser can show the address as a picture, also one of a site whose answers a page may not read. */
export async function loadsAsPicture(address: string): Promise<boolean> {
  const picture = new Image();
  picture.src = address;
  return picture.decode().then(
    () => true,
    () => false,
  );
}
