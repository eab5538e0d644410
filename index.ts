import { registerRootComponent } from 'expo';

import { App } from '@/app-shell/start-up/App';

registerRootComponent(App);
