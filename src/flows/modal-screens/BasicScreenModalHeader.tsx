/*
 * Fixes the title share and the shadow of `DashHeader`, so its type lets callers set neither.
 */
import { DashHeader, type DashHeaderProps } from '@/ui/sheet/header/DashHeader';
import { headerShadowStyle } from '@/ui/styles/shadows';

export const BasicScreenModalHeader = (props: Omit<DashHeaderProps, 'titleShare' | 'style'>) => (
  <DashHeader {...props} titleShare={3} style={headerShadowStyle} />
);
