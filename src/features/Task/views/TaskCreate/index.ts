export { messages } from "./messages";
export { TaskCreateLoader as TaskCreate } from "./TaskCreateLoader";
