export { MINI_WEEK_HEIGHT } from "./constants";
export { MiniWeek, MiniWeekThreeDayView, MiniWeekWeekView, useWeekStart } from "./MiniWeek";
export { useOnSelectDate } from "./useOnSelectDate";
