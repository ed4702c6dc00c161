export { StepHeading } from "./StepHeading";
