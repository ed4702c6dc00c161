export { createListeners } from "./createListeners";
