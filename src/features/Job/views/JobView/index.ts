export { JobViewLoader as JobView } from "./JobViewLoader";
