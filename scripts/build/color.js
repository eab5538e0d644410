const hexOpacity = /^#(?:[\da-f]{3}([\da-f])|[\da-f]{6}([\da-f]{2}))$/i;
const writtenOpacity = /^(?:rgb|hsl)a?\(.*[,/]\s*([\d.]+)(%?)\s*\)$/i;

function opacityOf(color) {
  if (color === 'transparent') return 0;
  const [, digit, digits] = hexOpacity.exec(color) ?? [];
  if (digit ?? digits) return parseInt(digits ?? digit + digit, 16) / 255;
  const isWritten = /a\(|\//i.test(color) && writtenOpacity.exec(color);
  return isWritten ? Number(isWritten[1]) / (isWritten[2] ? 100 : 1) : 1;
}

/** Stands in for the library of this name: all that our headers ask of a colour is whether it can be seen through. */
module.exports = (color) => ({ alpha: () => opacityOf(color) });
