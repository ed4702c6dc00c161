export { SetupTaskEnum, useTodoLocalStorage } from "./useTodoLocalStorage";
