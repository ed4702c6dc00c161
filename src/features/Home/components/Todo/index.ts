export { TodoLoader } from "./TodoLoader";
