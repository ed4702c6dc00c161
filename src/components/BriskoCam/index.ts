export { BriskoCamProvider } from "./BriskoCamProvider";
