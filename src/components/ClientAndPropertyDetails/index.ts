export { ClientAndPropertyDetails, ClientDetails } from "./ClientAndPropertyDetails";
