/** Phones move the screen reader's focus to a new screen themselves. */
export const ScreenFocus = (_props: { screen: string }) => null;
