import type { NavigatorScreenParams } from '@react-navigation/native';
import type { HeaderParams } from '@/flows/headers/headerParams';

/** The parameters of a route, and what its header reads. They may be left out when none of them is required. */
export type Params<Own extends object = object> = object extends Own
  ? (Own & HeaderParams) | undefined
  : Own & HeaderParams;

/** A route that holds a navigator is opened at one of its screens, or at its first one. */
export type Nested<List extends object> = NavigatorScreenParams<List> | undefined;
