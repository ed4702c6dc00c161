export { IndustryList } from "./IndustryList";
