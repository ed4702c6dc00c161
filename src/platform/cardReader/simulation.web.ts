export { createCommandHandlers } from "./createCommandHandlers";
export { simulateTerminal } from "./simulatedTerminal.web";
export { limits } from "./terminalCalls";
