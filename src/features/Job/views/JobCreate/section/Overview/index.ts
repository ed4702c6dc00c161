export { OverviewSection } from "./OverviewSection";
