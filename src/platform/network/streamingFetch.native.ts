import { fetch as expoFetch } from 'expo/fetch';

/** React Native's own fetch hands an answer out only when it is complete. */
export const streamingFetch = expoFetch as unknown as typeof fetch;
