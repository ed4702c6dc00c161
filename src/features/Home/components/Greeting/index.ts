export { Greeting } from "./Greeting";
