export { HomeBand } from "./HomeBand";
