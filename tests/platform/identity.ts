import type { PresentIdentitySheet } from '@/platform/identity/types';

/** The host hands in the papers. */
export const presentIdentitySheet = jest.fn<
  ReturnType<PresentIdentitySheet>,
  Parameters<PresentIdentitySheet>
>(async () => 'FlowCompleted');
