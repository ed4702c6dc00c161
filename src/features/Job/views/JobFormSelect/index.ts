export { JobFormSelect } from "./JobFormSelect";
