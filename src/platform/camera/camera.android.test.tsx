import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useCameraPermission } from './Camera';

let mockStatus = 'denied';

jest.mock('expo-camera', () => {
  const answer = async () => ({ status: mockStatus });
  const { createPermissionHook } = jest.requireActual('expo-modules-core');
  return { useCameraPermissions: createPermissionHook({ getMethod: answer, requestMethod: answer }) };
});

test("whoever allows the camera in the phone's settings comes back to a live picture", async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(useCameraPermission);
  await waitFor(() => expect(result.current[0]).toBe('denied'));
  mockStatus = 'granted';
  await act(async () => listen.mock.calls.forEach(([, comeBack]) => comeBack('active')));
  expect(result.current[0]).toBe('granted');
});
