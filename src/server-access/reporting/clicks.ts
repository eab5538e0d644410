import { analytics } from '@/platform/analytics/analytics';
import { crashReports } from '@/platform/crash-reports/crashReports';

import { onLogout } from '../accountScope';
import { quietly } from './quietly';

/** Makes a text a valid event name: at most 40 letters, digits and "_". */
export const eventName = (text: string) => text.replace(/[^A-Za-z0-9]/g, '_').slice(0, 40);

/** Reports a tap by a free text, such as the label of what was tapped. */
export function simpleClick(text = ''): void {
  const name = eventName(text);
  const report = () => {
    crashReports.leaveBreadcrumb('click', { click: name });
    analytics.logEvent(name);
  };
  quietly(report, 'error clicking', name);
}

export function complexClick(name: string, parameters: Record<string, string | number | boolean>): void {
  quietly(() => analytics.logEvent(name, parameters));
}

export function setScreen(screen: string): void {
  quietly(() => analytics.logEvent('page_view', { page_title: screen, page_location: screen }));
}

export function setUserId(id: string): void {
  quietly(() => {
    analytics.setUserId(id);
    crashReports.setUserId(id);
  });
}

onLogout(() => {
  analytics.forgetUser();
  crashReports.forgetUser();
});

export function setUserProperties(properties: Record<string, string>): void {
  quietly(() => analytics.setUserProperties(properties));
}

export function setUserProperty(name: string, value: string): void {
  setUserProperties({ [name]: value });
}
