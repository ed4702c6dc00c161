export {
	AccountContext,
	AccountProvider,
	type AccountState,
	useAccountContext,
} from "./AccountProvider";
