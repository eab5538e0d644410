import { render, screen } from '@testing-library/react';

import { AccessTextBarcode } from './AccessTextBarcode';

it('says what a browser wants before it gives the camera, without settings that no page can open', () => {
  const isSecure = jest.fn();
  Object.defineProperty(window, 'isSecureContext', { get: isSecure });
  isSecure.mockReturnValue(false);
  const { rerender } = render(<AccessTextBarcode key="plain" hasPermission={false} />);
  screen.getByText(/begins with https/);
  isSecure.mockReturnValue(true);
  rerender(<AccessTextBarcode key="secure" hasPermission={false} />);
  screen.getByText(/icon beside this page's address/);
  expect(screen.queryByRole('button')).toBeNull();
});
