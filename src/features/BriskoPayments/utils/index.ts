export {
	CollectPaymentTrackingEventActions,
	collectPaymentRecorders,
	useCollectPaymentTrackingEvents,
} from "./collectPaymentEvents";
export {
	PaymentCollectionResult,
	useMobilePaymentsTrackingEvents,
} from "./mobilePaymentsEvents";
