/*
 * Puts an error boundary around a screen, inside `ScreenFocus`. When something below it throws
 * while rendering, a failure page takes the screen's place and the error goes to the crash
 * reports, after a line that names the route.
 */
import type { NavigationProp, ParamListBase, Route } from '@react-navigation/native';
import { Component, type PropsWithChildren, type ReactElement } from 'react';
import { crashlyticsError, crashlyticsLog } from '@/data/analytics/crashReports';
import { Button } from '@/ui/buttons/Button';
import { FailurePage } from '@/ui/feedback/FailurePage';
import { WideButton } from '@/ui/buttons/WideButton';
import { ScreenFocus } from './ScreenFocus';

interface ScreenBoundaryProps {
  route: Route<string>;
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
}

/** Keeps a fault to the screen that has it. */
class ScreenBoundary extends Component<PropsWithChildren<ScreenBoundaryProps>, { isBroken: boolean }> {
  override state = { isBroken: false };

  /**
   * React calls this while it renders, so it just sets the flag. Reporting is a side effect and
   * waits for `componentDidCatch`.
   */
  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(fault: unknown) {
    crashlyticsLog(`The screen ${this.props.route.name} is broken`);
    crashlyticsError(fault);
  }

  override render() {
    const { navigation, children } = this.props;
    // Clearing the flag mounts the children anew, with fresh state. If they throw again, this page
    // returns and another report is sent.
    if (!this.state.isBroken) return children;
    return (
      <FailurePage text="This page can’t be shown. We have been told about it.">
        <Button title="Try again" onPress={() => this.setState({ isBroken: false })} />
        {navigation.canGoBack() && <WideButton title="Go back" onPress={() => navigation.goBack()} />}
      </FailurePage>
    );
  }
}

/** What every stack and every set of tabs draws around its screens. */
export const screenLayout = (screen: ScreenBoundaryProps & { children: ReactElement }) => (
  <ScreenFocus>
    <ScreenBoundary {...screen} />
  </ScreenFocus>
);
