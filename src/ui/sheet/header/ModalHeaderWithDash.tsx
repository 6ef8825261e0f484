/*
 * Gives `DashHeader` its usual proportions and a lower edge that suits the platform.
 */
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { headerShadowStyle } from '../../styles/shadows';
import { DashHeader, type DashHeaderProps } from './DashHeader';

export type ModalHeaderWithDashProps = Omit<DashHeaderProps, 'titleShare' | 'style'>;

export const ModalHeaderWithDash = (props: ModalHeaderWithDashProps) => (
  <DashHeader {...props} titleShare={5} style={edge} />
);

/**
 * Worked out once, when the module loads: a line on Android, a shadow elsewhere.
 */
const edge =
  os === 'android' ? { borderBottomWidth: 2, borderBottomColor: Palette.fogGray } : headerShadowStyle;
