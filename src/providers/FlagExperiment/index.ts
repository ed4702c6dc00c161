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
export { EXPERIMENTS, FLAGS } from "./names";
