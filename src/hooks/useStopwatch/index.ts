export { makeUseStopwatch, useMinutesStopwatch, useSecondsStopwatch } from "./useStopwatch";
