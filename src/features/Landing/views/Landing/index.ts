export { Landing } from "./Landing";
