export {
	isEligibleForWisetackFinancing,
	QUOTE_MAX_COST_FOR_WISETACK_ELIGIBILITY,
	QUOTE_MIN_COST_FOR_WISETACK_ELIGIBILITY,
} from "./eligibility";
export { PoweredByWisetack } from "./PoweredByWisetack";
export { useAsLowAsLoanValues } from "./useAsLowAsLoanValues";
export { WiseTackFinanced, WisetackFinancingAvailable } from "./WiseTackFinanced";
