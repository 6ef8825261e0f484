import type { ReactNode } from 'react';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface GuestsShareProps {
  percentage: number;
  isWarning?: boolean;
  /** What they said. */
  children: ReactNode;
}

/** A paragraph about what a share of the guests reported. */
export const GuestsShare = ({ percentage, isWarning, children }: GuestsShareProps) => (
  <RegularP>
    {isWarning ? (
      <Icons.WarningTriangleIcon size={16} />
    ) : (
      <Icons.AnalyticsBarIcon size={16} color={Palette.deepGray} />
    )}{' '}
    <SemiBoldP>{percentage}% of guests </SemiBoldP>
    {children}
  </RegularP>
);
