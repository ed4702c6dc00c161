export { AnytimeSection } from "./AnytimeSection";
export { AnytimeToggleRow } from "./AnytimeToggleRow";
