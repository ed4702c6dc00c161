export { simulateTerminal } from "./simulatedTerminal.web";
export { createTerminalWork, limits } from "./terminalWork";
