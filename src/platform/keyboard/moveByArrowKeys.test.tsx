/*
 * Sends key presses to whatever has the focus and compares the text of the element focused
 * afterwards, with one listener registered for the whole file.
 */
import { fireEvent } from '@testing-library/react';

import { moveByArrowKeys } from './moveByArrowKeys';

moveByArrowKeys();

it('leads around a group of choices, and leaves other keys and places alone', () => {
  document.body.innerHTML = `
    <div role="radiogroup">
      <button role="radio">Dry</button><button role="radio">Oily</button><button role="radio">Mixed</button>
    </div>
    <button>Save</button>`;
  const press = (key: string, more = {}) => {
    fireEvent.keyDown(document.activeElement!, { key, ...more });
    return document.activeElement?.textContent;
  };
  const [dry, , , save] = document.querySelectorAll('button');
  dry!.focus();
  // From Dry at index 0 the steps lead to 1, 2, then 3 % 3 = 0; going left from 0 gives -1, which
  // `at` reads as the last one.
  expect(['ArrowDown', 'ArrowRight', 'ArrowRight', 'ArrowLeft', 'ArrowUp'].map((key) => press(key))).toEqual([
    'Oily',
    'Mixed',
    'Dry',
    'Mixed',
    'Oily',
  ]);
  expect(press('ArrowLeft', { altKey: true })).toBe('Oily');
  save!.focus();
  expect(press('ArrowUp')).toBe('Save');
});
