import type { SpotEditParams } from '@/app/routes/spotEdit';
import { drawerStackReset } from '@/flows/navigation/modes';

/** Leaves the making of a spot for its dashboard, from which back leads to the host's home. */
export const openDashboard = (params: SpotEditParams['SpotEditDashboard']) =>
  drawerStackReset('Host', [
    { name: 'HostTabs' },
    { name: 'SpotEdit', params: { screen: 'SpotEditDashboard', params } },
  ]);
