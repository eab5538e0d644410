import { fetch as expoFetch } from 'expo/fetch';

/** React Native's own fetch can't stream. */
export const streamingFetch = expoFetch as unknown as typeof fetch;
