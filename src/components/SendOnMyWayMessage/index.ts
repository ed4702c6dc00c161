export { SendOnMyWayMessage } from "./SendOnMyWayMessage";
