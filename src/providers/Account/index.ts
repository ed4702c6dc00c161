export {
	AccountContext,
	AccountProvider,
	type AccountState,
	createAccountContext,
	useAccount,
	useAccountContext,
} from "./AccountProvider";
export { ACCOUNT_QUERY, LABS_QUERY } from "./query";
export type { FeatureKey } from "./useFeaturesByKey";
export { useToday } from "./useToday";
