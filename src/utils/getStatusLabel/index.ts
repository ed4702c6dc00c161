export { CLIENT_STATUS, getStatusLabel, SALE_STATUS } from "./getStatusLabel";
