/*
 * Types the modal routes. Many take the current value together with a callback, so the modal
 * reports its result to the opener through a function rather than through a returned route.
 * Functions can't be serialized, so these parameters can't be restored from saved navigation state
 * or written in a link.
 */
import type { Dispatch, SetStateAction } from 'react';
import type { AvailableTime, Dog, HostVisit, ManagedSpot, Person, Spot } from '@/data/operations/records';
import type { Dayjs } from '@/data/rules/dayjs';
import type { DayRange } from '@/data/rules/days';
import type { SortBy } from '@/data/schema/enumerations';
import type { ManagedPhoto } from '@/flows/manage-photos/photoList';
import type { SearchFilter } from '@/sections/search/searchFilter';
import type { Params } from './params';

export type ModalParams = {
  AvailabilityForm: Params<{
    /**
     * Partial, because a filter may set only some of the fields of a time.
     */
    filter: Partial<AvailableTime>;
    setFilter: (filter: Partial<AvailableTime>) => void;
  }>;
  SearchFilter: Params<{
    searchFilter: SearchFilter;
    /**
     * Accepts a new filter or an updater function, as a React state setter does; `setSortBy` takes
     * only a value.
     */
    setSearchFilter: Dispatch<SetStateAction<SearchFilter>>;
    sortBy: SortBy;
    setSortBy: (sortBy: SortBy) => void;
    /** How many spots the search would find with those filters. */
    countSpots: (searchFilter: SearchFilter) => Promise<number | undefined>;
  }>;
  VisitsFilter: Params<{
    status: readonly string[];
    range: DayRange;
    setStatus: (status: readonly string[]) => void;
    setRange: (range: DayRange) => void;
  }>;
  VisitsDateRange: Params<{ range: DayRange; setRange: (range: DayRange) => void }>;
  GuestReviewComment: Params<{
    stars?: number | null;
    comment?: string | null;
    /** Fails when the comment wasn't saved. */
    onDonePress: (comment: string) => Promise<unknown>;
    user?: Person | null;
  }>;
  ReservationGuest: Params<{ reservation: HostVisit; openChat: () => void; openProfile: () => void }>;
  SpotDeactivate: Params<{ spot: ManagedSpot }>;
  SpotEditOptions: Params<{
    spot: ManagedSpot;
    openPerformance: () => void;
    openViewAsGuest: () => void;
    confirmReactivation: () => void;
  }>;
  Report: Params<
    ({ type: 'spot'; spot: Spot } | { type: 'user'; user: Person }) & {
      onSuccess?: () => void;
      successButtonTitle?: string;
    }
  >;
  ManagePhotos: Params<
    ({ spot: ManagedSpot; dog?: undefined } | { dog: Dog; spot?: undefined }) & {
      onDonePress: (photos: ManagedPhoto[]) => void;
    }
  >;
  CalendarChangeTime: Params<{
    startTime: Dayjs;
    endTime: Dayjs;
    /** "simple" for one day, whose end must come after its start. */
    dateType: string;
    entireDay: boolean;
    /**
     * Either time may come back null, although both were given on opening, so the receiver must
     * handle that.
     */
    onApplyPress: (choice: { startTime: Dayjs | null; endTime: Dayjs | null; entireDay: boolean }) => void;
  }>;
  MembershipConfirm: Params<{
    checkoutFreeTrial: boolean;
    onBookPress: () => void;
    onHomePress: () => void;
    openSearchScreen: boolean;
  }>;
  CareRequestConfirm: Params<{ isError: boolean; isUnanswered?: boolean; onClose: () => void }>;
  FirstHearList: Params;
  AddPhoneNumber: Params;
  SocialMediaPromotion: Params;
};
