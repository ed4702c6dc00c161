export {
	type Connection,
	NO_CREDENTIALS,
	SocialSignUpError,
	useAuth0SignUp,
} from "./useAuth0SignUp";
export { useHandleFormError } from "./useHandleFormError";
export { type SignUpValues, useSignUp } from "./useSignUp";
export { useTrackingEvents } from "./useTrackingEvents";
