export { AppBar } from "./AppBar";
