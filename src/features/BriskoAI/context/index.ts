export { BriskoAIViewProvider } from "./BriskoAIViewProvider";
