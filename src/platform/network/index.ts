/*
 * Each call asks NetInfo anew and keeps only its type string.
 */
import { fetch } from '@react-native-community/netinfo';
import type { ConnectionType } from './types';

export const connectionType: ConnectionType = async () => (await fetch()).type;
