export { LocationTimers } from "./LocationTimers";
