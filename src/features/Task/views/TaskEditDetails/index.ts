export { TaskEditDetails } from "./TaskEditDetails";
