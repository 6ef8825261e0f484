/** Runs the action at once, or when the press that is under way has ended: it would miss what moves meanwhile. */
export type AfterPress = (action: () => void) => void;
