export { announceOnPhone as announce } from "./announceOnPhone";
