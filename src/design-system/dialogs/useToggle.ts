import { useState } from 'react';

export function useToggle(initial = false): [boolean, () => void] {
  const [isOn, setIsOn] = useState(initial);
  return [isOn, () => setIsOn(!isOn)];
}
