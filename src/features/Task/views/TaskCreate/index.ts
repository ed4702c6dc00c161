export { TaskCreateLoader as TaskCreate } from "./TaskCreateLoader";
