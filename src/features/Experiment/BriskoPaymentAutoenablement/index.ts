export {
	experimentReadyConfig,
	useAssignAndGetExperimentStatus,
} from "./useAssignAndGetExperimentStatus";
export { usePaymentsReminder } from "./usePaymentsReminder";
