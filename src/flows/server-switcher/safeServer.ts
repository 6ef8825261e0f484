import { isDev } from '@/data/client/environment';

const SECURE = /^https:\/\//;
const THIS_MACHINE = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Whether the app may talk to that server, to which it will send the stored session. */
export const isSafeServer = (address: string, inDevelopment = isDev) =>
  SECURE.test(address) || (inDevelopment && THIS_MACHINE.test(address));
