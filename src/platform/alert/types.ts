export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system's alert. Without buttons it has one, "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
