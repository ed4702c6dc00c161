export {
	CollectPaymentTrackingEventActions,
	collectPaymentRecorders,
	useCollectPaymentTrackingEvents,
} from "./collectPaymentEvents";
