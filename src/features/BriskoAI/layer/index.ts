export { BriskoAIWrapper } from "./BriskoAIWrapper";
export { warmUp } from "./warmUp";
