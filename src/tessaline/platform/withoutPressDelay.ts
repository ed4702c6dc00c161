/** By default, browsers wait 50 ms before they show a press, to see whether the finger scrolls. */
export const withoutPressDelay = { delayPressIn: 0 };
