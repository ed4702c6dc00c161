export { DetailsTab } from "./DetailsTab";
