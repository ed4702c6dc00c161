export { InstructionsCard } from "./InstructionsCard";
