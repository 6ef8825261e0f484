/*
 * Draws one rule as an icon, a title and a value, or nothing at all if the value is null, missing,
 * an empty text or 0.
 */
import type { ReactNode } from 'react';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface HostRuleProps {
  title: string;
  icon: ReactNode;
  /** Without one the host asks nothing. */
  description?: string | number | null;
}

export const HostRule = ({ title, icon, description }: HostRuleProps) =>
  description ? (
    <IconTitleDescription>
      {icon}
      <SemiBoldP>{title}</SemiBoldP>
      <RegularP color="deepGray">{description}</RegularP>
    </IconTitleDescription>
  ) : null;
