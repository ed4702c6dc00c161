export {
	DEFAULT_PAYMENT_OPTIONS_QUERY,
	useDefaultPaymentOptionsQuery,
} from "./useDefaultPaymentOptionsQuery";
