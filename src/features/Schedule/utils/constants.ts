/** The height of half an hour. */
export const SCHEDULE_GRID_HEIGHT = 50;
export const HOUR_HEIGHT = 100;
export const MINUTE_SCALE = HOUR_HEIGHT / 60;
/** The free band above midnight, where the first hour's label begins. */
export const SCHEDULE_GRID_EMPTY_TOPBOX = 25;
/** The width of the hours beside the grid, and of all that is aligned with them. */
export const SCHEDULE_GRID_FLEX_BASIS = 55;
/** The minutes with which the shortest appointment is drawn. */
export const MINIMUM_DURATION = 15;
export const ANYTIME_HEIGHT = 40;
export const COLLAPSED_ANYTIME_HEIGHT = 20;
export const SELECTED_USER_NAME_WITH_COUNT_HEIGHT = 53;
export const TEAM_VIEW_USERNAME_HEIGHT = 28;
export const WEEK_VIEW_SCROLLVIEW_HEIGHT = 120;
export const ONE_HOUR = 60;
export const HALF_HOUR = 30;
/** The colour of each type of appointment, in the grid and in the list. */
export const KIND_COLORS = {
	visit: "color-green",
	task: "color-navy--dark",
	assessment: "color-request",
	event: "color-yellow",
} as const;
