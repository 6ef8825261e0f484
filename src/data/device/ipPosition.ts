import { ipPositionUrl } from '../client/environment';
import { fetchWithOptions } from '../client/transport/plainHttp';

interface IpPosition {
  latitude?: number;
  longitude?: number;
  city?: string;
}

/** About where the device is, by its internet address. */
export const getIpPosition = () =>
  fetchWithOptions(`${ipPositionUrl}/json/`, {
    // The service's own client library: it turns unknown programs away.
    headers: { 'user-agent': 'nodejs-ipapi-v1.02' },
  }) as Promise<IpPosition>;
