import type { ComponentProps } from 'react';
import { LoadFailure } from '@/ui/feedback/LoadFailure';

/** Spots that couldn't be loaded are not "no spots". */
export const SearchFailure = (props: Omit<ComponentProps<typeof LoadFailure>, 'text'>) => (
  <LoadFailure {...props} text="The spots couldn’t be loaded." />
);
