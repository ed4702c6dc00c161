export { AnytimeSection, anytimeHeight } from "./AnytimeSection";
export { AnytimeToggleRow } from "./AnytimeToggleRow";
