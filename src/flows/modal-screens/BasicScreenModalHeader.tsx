import { headerShadowStyle } from '@/ui/styles/shadows';
import { DashHeader, type DashHeaderProps } from '@/ui/sheet/DashHeader';

export const BasicScreenModalHeader = (props: Omit<DashHeaderProps, 'titleShare' | 'style'>) => (
  <DashHeader {...props} titleShare={3} style={headerShadowStyle} />
);
