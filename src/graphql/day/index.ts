export { createDayLink, dayQueries } from "./dayQueries";
export { useIsDayCached } from "./useIsDayCached";
