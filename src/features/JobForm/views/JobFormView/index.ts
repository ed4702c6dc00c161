export { JobFormViewLoader as JobFormView } from "./JobFormViewLoader";
