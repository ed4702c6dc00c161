export {
	AccountContext,
	AccountProvider,
	createAccountContext,
	useAccountContext,
} from "./AccountProvider";
export { ACCOUNT_QUERY, LABS_QUERY } from "./query";
export { type AccountState, useAccount } from "./useAccount";
export type { FeatureKey } from "./useFeaturesByKey";
export { useToday } from "./useToday";
