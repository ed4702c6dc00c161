export { ClientAndPropertyDetails } from "./ClientAndPropertyDetails";
