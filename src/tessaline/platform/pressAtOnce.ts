/** By default, browsers wait 50 ms before they show a press, to see whether the finger scrolls. */
export const pressAtOnce = { delayPressIn: 0 };
