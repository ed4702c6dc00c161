import { conditions, type RuleName } from "./conditions";
import { createAuthorizationRule, createAuthorizers } from "./createAuthorizers";

export const rules = Object.entries(conditions).map(([name, condition]) =>
	createAuthorizationRule(name as RuleName, condition),
);

/** The instance that the whole app uses. */
export const {
	AuthorizationContext,
	AuthorizationProvider,
	Authorize,
	authorizationRules,
	useAuthorize,
	useAuthorizeContext,
} = createAuthorizers(rules);
