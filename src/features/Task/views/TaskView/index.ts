export { TaskViewLoader as TaskView } from "./TaskViewLoader";
