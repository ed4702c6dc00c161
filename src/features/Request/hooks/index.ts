export { REQUEST_QUERY } from "./documents";
export { type RequestPermissions, useRequestPermissions } from "./useRequestPermissions";
export {
	type RequestRecord,
	useAssessmentRequest,
	useFreshRequest,
	useRequestQuery,
} from "./useRequestQuery";
