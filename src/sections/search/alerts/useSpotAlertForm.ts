import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { GuestParams } from '@/app/routes/guest';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { DONE_FOR_GOOD, useOneAtATime } from '@/data/client/useOneAtATime';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { getAddressFromCoords } from '@/data/operations/geocoding';
import type { AlertEnclosure } from '@/data/schema/enumerations';
import { showAlert } from '@/platform/alert';
import { askForPlaceAgain } from '@/ui/maps/askForPlaceAgain';
import type { ChosenPlace } from '@/ui/maps/LocationAutocomplete';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';
import { useUpdateSpotAlert } from './documents';

/** Miles. */
const RADIUS = 50;

const tellFailure = () => showAlert('Error', 'Something went wrong. Please try again later');

/** The guest's one alert as the form changes it. What it doesn't say yet comes from the search that led here. */
export const useSpotAlertForm = (
  alert: CurrentUser['spotAlert'] | undefined,
  { searchFilter = {}, userPosition }: NonNullable<GuestParams['SearchNotification']>,
  onSaved: () => void,
) => {
  const { updateSpotAlert } = useUpdateSpotAlert();
  const { busy, run } = useOneAtATime(tellFailure);
  const [settings, setSettings] = useState(() => ({
    active: alert?.active ?? false,
    dogsAllowed: alert?.dogsAllowed ?? false,
    // The server takes whole miles.
    radius: alert?.radius ?? Math.ceil(searchFilter.distance ?? RADIUS),
    minimumSize: alert?.minimumSize ?? searchFilter.minimumSize ?? null,
    enclosureType:
      alert?.enclosureType ??
      (searchFilter.enclosureType?.toLowerCase() as AlertEnclosure | undefined) ??
      null,
  }));
  const change = (changes: Partial<typeof settings>) =>
    setSettings((current) => ({ ...current, ...changes }));

  const placeField = useRef<PlaceField>(null);
  const typedPlace = () => placeField.current?.getAddressText();
  /** What the field shows first, also after the alerts were off for a while. */
  const [place, setPlace] = useState(alert?.from ?? '');
  /** The place that was saved or chosen last. Where a saved one lies, the server knows. */
  const [point, setPoint] = useState<{ place: string } & Partial<typeof userPosition>>({ place });
  const [isLookingUp, setIsLookingUp] = useState(false);

  const address = useRef<Promise<string | undefined>>(undefined);
  const start = useEffectEvent(() => {
    crashlyticsLog(undefined, { screen: 'NotificationScreen', userSportAlertId: alert?.id });
    address.current = alert?.from
      ? Promise.resolve(alert.from)
      : getAddressFromCoords(userPosition ?? {}).catch(() => undefined);
  });
  useEffect(() => start(), []);

  /** Puts the saved place, or the one around the search, into the field. */
  const takeCurrentPlace = async () => {
    const current = await address.current;
    // A link brings no position.
    if (!current) return tellFailure();
    placeField.current?.handleChangeText(current);
    setPoint({ place: current, ...(!alert?.from && userPosition) });
  };

  const save = () =>
    run(async () => {
      const from = settings.active ? typedPlace() : undefined;
      // The alert would bear the new name and go on watching the old place.
      if (from && from !== point.place) return askForPlaceAgain();
      const { latitude, longitude } = point;
      const coordinates = from ? { latitude, longitude } : { latitude: null, longitude: null };
      await updateSpotAlert({ variables: { ...settings, from, ...coordinates } });
      onSaved();
      return DONE_FOR_GOOD;
    });

  return {
    settings,
    change,
    switchAlerts: (active: boolean) => {
      setPlace(typedPlace() ?? place);
      setIsLookingUp(false);
      change({ active });
    },
    placeField,
    place,
    beginLookUp: () => setIsLookingUp(true),
    setLocation: ({ text, latitude, longitude }: ChosenPlace) => {
      setIsLookingUp(false);
      if (latitude !== undefined && text === typedPlace()) setPoint({ place: text, latitude, longitude });
    },
    takeCurrentPlace,
    save,
    saving: busy || isLookingUp,
  };
};
