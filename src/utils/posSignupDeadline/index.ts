export { POS_SIGNUP_DEADLINE_KEY } from "../storage";
export {
	clearPOSSignupDeadline,
	isPOSSignupActive,
	setPOSSignupDeadline,
} from "./posSignupDeadline";
