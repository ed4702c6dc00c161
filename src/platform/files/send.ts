export { send } from "./sendInRequest";
