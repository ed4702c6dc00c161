export { messages as unconfirmedMessages } from "./messages";
