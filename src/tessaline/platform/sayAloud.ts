export { announce as sayAloud } from "./announce";
