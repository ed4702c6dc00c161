export {
	AuthorizationContext,
	AuthorizationProvider,
	Authorize,
	authorizationRules,
	useAuthorize,
	useAuthorizeContext,
} from "./AuthorizationProvider";
export { BRISKO_AI_MOBILE_NON_ADMIN_LAB_NAME, type RuleName } from "./conditions";
