export { ClientAndPropertyDetails, type PropertyDetails } from "./ClientAndPropertyDetails";
