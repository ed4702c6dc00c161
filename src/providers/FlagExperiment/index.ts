export {
	FlagExperimentContext,
	FlagExperimentProvider,
	useExperiments,
	useFlags,
	useRefetchFlagsAndExperiments,
} from "./FlagExperimentProvider";
export { createExperimentsMap, createFlagsMap, setUserTags } from "./maps";
export { EXPERIMENTS, FLAGS } from "./names";
