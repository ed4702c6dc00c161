export { SendState } from "./SendState";
