export * from "./kinds";
export * from "./tabScreens";
export { useTovelNavigation } from "./tovelNavigation";
