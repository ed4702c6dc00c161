export { SchedulingExperimentViewSelector } from "./SchedulingExperimentViewSelector";
