export { getJobDataToSend } from "./getJobDataToSend";
export { getJobSectionValues, type JobFormValues } from "./getJobSectionValues";
