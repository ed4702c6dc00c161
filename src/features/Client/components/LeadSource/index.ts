export {
	convertSourceAttributionToAttributes,
	getSourceLabel,
	LeadSourceTypeNames,
	MANUAL_ATTRIBUTION_TYPE,
	REFERRAL,
	type SourceAttribution,
} from "./attribution";
export { LeadSource } from "./LeadSource";
export { LeadSourceAction } from "./LeadSourceAction";
export { useLeadSources } from "./useLeadSources";
