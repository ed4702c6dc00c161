export { JobFormIncomplete } from "./JobFormIncomplete";
