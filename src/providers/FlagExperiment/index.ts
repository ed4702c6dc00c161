export {
	type Experiments,
	FlagExperimentContext,
	FlagExperimentProvider,
	type Flags,
	useExperiments,
	useFlags,
	useRefetchFlagsAndExperiments,
} from "./FlagExperimentProvider";
export { createExperimentsMap, createFlagsMap, setUserTags } from "./maps";
export { EXPERIMENTS, type ExperimentName, FLAGS, type FlagName } from "./names";
