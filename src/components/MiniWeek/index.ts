export { MINI_WEEK_HEIGHT } from "./constants";
export { MiniWeek, MiniWeekThreeDayView, MiniWeekWeekView } from "./MiniWeek";
export { useOnSelectDate } from "./useOnSelectDate";
