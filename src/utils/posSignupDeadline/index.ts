export {
	clearPOSSignupDeadline,
	isPOSSignupActive,
	setPOSSignupDeadline,
} from "./posSignupDeadline";
