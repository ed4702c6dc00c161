export { AccountDeletionNotice, DeleteAccountBanner } from "./DeleteAccountBanner";
export {
	ACCOUNT_DELETION_REQUEST_QUERY,
	useAccountDeletionRequest,
} from "./useAccountDeletionRequest";
