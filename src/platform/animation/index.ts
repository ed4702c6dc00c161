export { Animation } from "./Animation";
