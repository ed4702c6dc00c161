export { AboutLoader as About } from "./AboutLoader";
