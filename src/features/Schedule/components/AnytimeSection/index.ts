export { AnytimeSection, getAnytimeSectionHeight } from "./AnytimeSection";
export { AnytimeToggleRow } from "./AnytimeToggleRow";
