export { FilterableWorkList } from "./FilterableWorkList";
