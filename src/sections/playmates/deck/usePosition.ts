import { useEffect, useState } from 'react';
import { getIpPosition } from '@/data/device/ipPosition';
import { getCurrentUserPosition } from '@/data/device/position';

/** Where the device is, else about where its internet address is. */
const findPosition = async () => {
  const { latitude, longitude } = await getCurrentUserPosition().catch(getIpPosition);
  return latitude && longitude ? { lat: latitude, lng: longitude } : undefined;
};

/** Where the playmates are to be near to. It is looked up once, and again only when the user asks for it. */
export const usePosition = () => {
  const [attempt, setAttempt] = useState(0);
  const [result, setResult] = useState<{
    attempt: number;
    position: Awaited<ReturnType<typeof findPosition>>;
  }>();

  useEffect(() => {
    const look = async () => {
      const position = await findPosition().catch(() => undefined);
      setResult({ attempt, position });
    };
    void look();
  }, [attempt]);

  return {
    position: result?.position,
    loading: result?.attempt !== attempt,
    lookAgain: () => setAttempt(attempt + 1),
  };
};
