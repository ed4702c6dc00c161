export { useIsAccountCreatedWithin30Days } from "./accountAge";
export {
	CollectPaymentTrackingEventActions,
	collectPaymentRecorders,
	useCollectPaymentTrackingEvents,
} from "./collectPaymentEvents";
