export {
	useBriskoPaymentsSetupSplit,
	useShouldShowBriskoPayments,
} from "./useShouldShowBriskoPayments";
