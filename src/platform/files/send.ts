export { send } from "./request";
