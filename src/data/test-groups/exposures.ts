/*
 * Pairs each A/B test screen with a mutation and turns the pair into a hook. The mutations share
 * one shape, a group and a session id, so a single factory builds all the hooks. A component calls
 * the hook, takes the function out of the returned object by its name and passes the variables
 * when it calls that function.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { graphql } from '../schema/graphql';

// Each tells the server that the user saw the screen of a test, and in which group.

const VIEW_BASIC_OPTION_MOBILE = graphql(`
  mutation viewBasicOptionMobile($testGroup: Boolean!, $sessionUuid: String) {
    viewBasicOptionMobile(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_BEST_VALUE_MOBILE = graphql(`
  mutation viewBestValueMobile($testGroup: Boolean!, $sessionUuid: String) {
    viewBestValueMobile(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_KESTROW_MOBILE = graphql(`
  mutation viewKestrowMobile($testGroup: Boolean!, $sessionUuid: String) {
    viewKestrowMobile(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_CREDIT_ONLY_MOBILE_V2 = graphql(`
  mutation viewCreditOnlyMobileV2($testGroup: Boolean!, $sessionUuid: String) {
    viewCreditOnlyMobileV2(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_FORTY_CREDIT_MAX_MOBILE = graphql(`
  mutation viewFortyCreditMaxMobile($testGroup: Boolean!, $sessionUuid: String) {
    viewFortyCreditMaxMobile(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_MOVE_BILLING_MOBILE = graphql(`
  mutation viewMoveBillingMobile($testGroup: Boolean!, $sessionUuid: String) {
    viewMoveBillingMobile(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_PLAYMATES_MOBILE = graphql(`
  mutation viewPlaymatesMobile($testGroup: Boolean!, $sessionUuid: String) {
    viewPlaymatesMobile(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

/**
 * From here on sessionUuid is required, while the seven mutations above accept a call without it.
 * The variable types carry this through to the hooks, so leaving it out is a compile error for
 * these three.
 */
const VIEW_CHECKOUT_PAGE = graphql(`
  mutation viewCheckoutPage($testGroup: Boolean!, $sessionUuid: String!) {
    viewCheckoutPage(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_CALENDAR_LIST = graphql(`
  mutation viewCalendarList($testGroup: Boolean!, $sessionUuid: String!) {
    viewCalendarList(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

const VIEW_CHECKOUT_BY_NEW_GUEST_PAGE = graphql(`
  mutation viewCheckoutByNewGuestPage($testGroup: Boolean!, $sessionUuid: String!) {
    viewCheckoutByNewGuestPage(testGroup: $testGroup, sessionUuid: $sessionUuid)
  }
`);

/** A hook that gives the call that sends a document, under the call's name. */
const exposure = <
  Name extends string,
  Data,
  Variables extends { testGroup: boolean; sessionUuid?: string | null },
>(
  name: Name,
  document: TypedDocumentNode<Data, Variables>,
) =>
  function useExposure() {
    const [send] = useMutation(document);
    // A computed key would widen the type to any string as a name. The cast keeps the literal, so
    // taking out a misspelled name doesn't compile.
    return { [name]: send } as Record<Name, typeof send>;
  };

/**
 * The hooks are built once, while the module loads. Calling the factory inside a component would
 * create a new hook function on each render.
 */
export const useViewBasicOptionMobile = exposure('viewBasicOptionMobile', VIEW_BASIC_OPTION_MOBILE);
export const useViewBestValueMobile = exposure('viewBestValueMobile', VIEW_BEST_VALUE_MOBILE);
export const useViewKestrowMobile = exposure('viewKestrowMobile', VIEW_KESTROW_MOBILE);
export const useViewCreditOnlyMobileV2 = exposure('viewCreditOnlyMobileV2', VIEW_CREDIT_ONLY_MOBILE_V2);
export const useViewFortyCreditMaxMobile = exposure('viewFortyCreditMaxMobile', VIEW_FORTY_CREDIT_MAX_MOBILE);
export const useViewMoveBillingMobile = exposure('viewMoveBillingMobile', VIEW_MOVE_BILLING_MOBILE);
export const useViewPlaymatesMobile = exposure('viewPlaymatesMobile', VIEW_PLAYMATES_MOBILE);
export const useViewCheckoutPage = exposure('viewCheckoutPage', VIEW_CHECKOUT_PAGE);
export const useViewCalendarList = exposure('viewCalendarList', VIEW_CALENDAR_LIST);
/**
 * The name given here is only the key under which the component finds the function. The server
 * sees the name in the document, viewCheckoutByNewGuestPage, so the two may differ, and renaming
 * the key affects callers alone.
 */
export const useViewCheckoutPageByNewGuest = exposure(
  'viewCheckoutPageByNewGuest',
  VIEW_CHECKOUT_BY_NEW_GUEST_PAGE,
);
