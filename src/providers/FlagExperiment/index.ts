export { FlagExperimentProvider } from "./FlagExperimentProvider";
