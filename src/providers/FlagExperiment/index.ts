export {
	FlagExperimentContext,
	FlagExperimentProvider,
	useExperiments,
	useFlags,
	useRefetchFlagsAndExperiments,
} from "./FlagExperimentProvider";
export { createExperimentsMap, createFlagsMap, setUserTags } from "./maps";
export { EXPERIMENTS, FLAGS } from "./names";
export { FLAG_EXPERIMENT_QUERY, flagVariables } from "./query";
