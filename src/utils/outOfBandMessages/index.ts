export { OutOfBandMessage } from "./OutOfBandMessage";
export {
	OutOfBandMessageList,
	type OutOfBandPayload,
} from "./OutOfBandMessageList";
