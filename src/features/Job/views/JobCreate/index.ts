export { JobCreateLoader as JobCreate } from "./JobCreateLoader";
