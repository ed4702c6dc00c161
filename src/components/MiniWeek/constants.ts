export const MINI_WEEK_HEIGHT = 65;
/** Ten years to either side. */
export const MAX_WEEKS = 1001;
export const DEFAULT_WEEK_INDEX = 500;
