/*
 * Starts the local server as soon as this module is loaded.
 */
import { startServer } from './startServer';

void startServer();
