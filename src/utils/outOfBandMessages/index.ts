export { OutOfBandMessage } from "./OutOfBandMessage";
export {
	EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING,
	OutOfBandMessageList,
	type OutOfBandPayload,
} from "./OutOfBandMessageList";
