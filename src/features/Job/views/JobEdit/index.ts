export { JobEditLoader as JobEdit } from "./JobEditLoader";
