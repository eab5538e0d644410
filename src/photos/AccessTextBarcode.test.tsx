import { render, screen } from '@testing-library/react';

import { AccessTextBarcode } from './AccessTextBarcode';

it('names the missing https in place of a refusal, and no settings that would not help', () => {
  const isSecure = jest.fn();
  Object.defineProperty(window, 'isSecureContext', { get: isSecure });
  isSecure.mockReturnValue(false);
  const { rerender } = render(<AccessTextBarcode key="plain" hasPermission={false} />);
  screen.getByText(/begins with https/);
  expect(screen.queryByRole('button')).toBeNull();
  isSecure.mockReturnValue(true);
  rerender(<AccessTextBarcode key="secure" hasPermission={false} />);
  screen.getByRole('button', { name: 'Open phone settings' });
});
