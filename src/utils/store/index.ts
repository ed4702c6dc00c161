export { navigateToStore } from "./navigateToStore";
