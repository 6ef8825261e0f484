import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import type { With } from '@/data/schema/enumerations';
import type { Nested, Params } from './params';
import type { SpotPhotosParams } from './spotPhotos';

/** A complete address, or a path of the marketplace's site, which opens signed in. */
export type WebViewParams = Params<
  ({ url: string; path?: undefined } | { path: string; url?: undefined }) & {
    anchor?: string;
    showWebHeader?: boolean;
    hideMenu?: boolean;
    paddingTop?: number;
    onBack?: () => void;
  }
>;

/** Screens that guests and hosts open by the same names, each in their own stack. */
export type SharedParams = {
  SingleChat: Params<{
    chat_member_id?: string;
    spot_id?: string;
    channelSid?: string;
    chatType?: With;
    /** Sent by itself when the conversation shows. */
    text?: string;
    /** The kind of push message that was tapped. */
    type?: string;
    isHostMode?: boolean;
    opened_from?: string;
    uniqueName?: string | null;
  }>;
  GuestProfile: Params<{
    user?: CurrentUser;
    isHost?: boolean;
    focusEmail?: boolean;
    focusPhoneNumber?: boolean;
    onBack?: () => void;
  }>;
  SpotDetails: Nested<SpotPhotosParams> | { spot: Spot };
  BroadcastMessages: Params;
  CareRequest: Params<{
    createdFrom: string;
    spotId?: string;
    reservationId?: string;
    subscriptionId?: string;
  }>;
  SupportMenu: Params;
};
