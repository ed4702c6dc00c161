export { CLIENT_STATUS, getStatusLabel } from "./getStatusLabel";
