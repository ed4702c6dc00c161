export { AppRequestHeader } from "./AppRequestHeader";
