import type {
	NavigationAction,
	ParamListBase,
	Router,
	StackNavigationState,
} from "@react-navigation/native";
import { screenIdentity } from "../routes";

/**
 * A record opens above what is there, so that Back leads through all screens one by one. Only the one in front isn't
 * opened again, and keeps the parameters that aren't given. By itself, the library would go back to the last screen of
 * that type.
 */
export const openRecordsAbove = <Action extends NavigationAction>(
	stackRouter: Router<StackNavigationState<ParamListBase>, Action>,
): Partial<typeof stackRouter> => ({
	getStateForAction(state, action, options) {
		const { name = "", params } = (action.payload ?? {}) as { name?: string; params?: object };
		const identity = action.type === "NAVIGATE" ? screenIdentity(name, params) : undefined;
		if (identity === undefined) return stackRouter.getStateForAction(state, action, options);
		const frontRoute = state.routes[state.index];
		const isInFront =
			frontRoute?.name === name && screenIdentity(name, frontRoute.params) === identity;
		const change = isInFront ? { payload: { ...action.payload, merge: true } } : { type: "PUSH" };
		return stackRouter.getStateForAction(state, { ...action, ...change }, options);
	},
});
