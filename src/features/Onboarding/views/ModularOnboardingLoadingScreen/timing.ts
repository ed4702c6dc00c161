// All times are in milliseconds.

export const ANIMATION_TIME = 250;
export const FADE_IN_WELCOME_DELAY = 250;
/** From the end of the welcome's fade-in to the end of its fade-out. */
export const FADE_OUT_WELCOME_DELAY = 2500;
export const LOADING_BAR_ANIMATION_TIME = 600;

/** Tenths of the bar. */
export const PROGRESS_MAX = 10;
/** Where the testimonial replaces the welcome. */
export const MESSAGE_TOGGLE_POINT = 4;
