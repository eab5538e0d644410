/** The check digit of a barcode: what its last digit must be, calculated from all others. */
export function checkDigit(digits: string): number {
  const weightAt = (place: number) => ((digits.length - place) % 2 === 1 ? 3 : 1);
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * weightAt(place), 0);
  return (10 - (sum % 10)) % 10;
}
