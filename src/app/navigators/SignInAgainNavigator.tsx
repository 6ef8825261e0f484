import { useEffect } from 'react';
import { leaveEndedSession } from '@/flows/sign-in/endedSession';
import { showSheets } from '@/platform/layers';
import { LoginNavigator } from './LoginNavigator';
import type { ScreenProps } from './Stack';

/** The sign-in of a person whose session has ended elsewhere; it may also be closed unused. */
export const SignInAgainNavigator = ({ navigation }: ScreenProps) => {
  useEffect(() => navigation.addListener('beforeRemove', leaveEndedSession), [navigation]);
  useEffect(() => showSheets, []);
  return <LoginNavigator />;
};
