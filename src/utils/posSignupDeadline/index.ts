export {
	clearPOSSignupDeadline,
	isPOSSignupActive,
	POS_SIGNUP_DEADLINE_KEY,
	setPOSSignupDeadline,
} from "./posSignupDeadline";
