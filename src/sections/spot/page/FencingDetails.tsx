/*
 * Renders an icon passed as children with a title and a description, or nothing when show is
 * false, so callers can hand over the condition as a prop.
 */
import type { ReactNode } from 'react';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface FencingDetailsProps {
  title: string;
  description?: string | null;
  show: boolean;
  /** The icon. */
  children: ReactNode;
}

export const FencingDetails = ({ title, description, show, children }: FencingDetailsProps) =>
  show && (
    <IconTitleDescription>
      {children}
      <SemiBoldP>{title}</SemiBoldP>
      <RegularP>{description}</RegularP>
    </IconTitleDescription>
  );
