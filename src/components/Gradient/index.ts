export { Gradient, useFade } from "./Gradient";
