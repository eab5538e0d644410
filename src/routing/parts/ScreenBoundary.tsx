import { Component, type ReactNode } from 'react';

import { t } from '@/language/t';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { recordErrorLog } from '@/server-access/reporting/crashLog';

import { ScreenGround } from './ScreenGround';

interface Props {
  children: ReactNode;
}

/** One screen that fails, or whose code can't be fetched, takes no other with it and can be tried again. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error) {
    recordErrorLog(error);
  }

  private readonly retry = () => this.setState({ failed: false });

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <ScreenGround>
        <Text type="text70M" center role="alert">
          {t('genericError')}
        </Text>
        <Button label={t('tryAgain')} icon="refresh" onPress={this.retry} />
      </ScreenGround>
    );
  }
}
