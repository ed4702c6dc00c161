export { createCommandHandlers, limits } from "./createCommandHandlers";
export { simulateTerminal } from "./simulatedTerminal.web";
