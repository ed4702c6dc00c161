/** Phones take their screen reader to a new screen by themselves. */
export const ScreenFocus = (_props: { screen: string }) => null;
