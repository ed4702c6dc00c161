import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";

/**
 * Closes the calling screen after an answer, and no other: the user may have closed it meanwhile, or opened another one
 * above. `navigateBack` is for buttons, and closes what is in front.
 */
export function useCloseScreen(): () => void {
	const navigation = useNavigation();
	const { key } = useRoute();
	return useCallback(() => {
		const stack = navigation.getState();
		const index = stack?.routes.findIndex((route) => route.key === key) ?? -1;
		if (!stack || index < 0) return;
		if (index > 0) {
			navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
			return;
		}
		// The first screen of a stack above the tabs is closed with it.
		const parent = navigation.getParent();
		const parentState = parent?.getState();
		const stackRoute = parentState?.routes.find(({ state }) => state?.key === stack.key);
		if (!parentState || !stackRoute) return;
		parent?.dispatch({
			...StackActions.pop(),
			source: stackRoute.key,
			target: parentState.key,
		});
	}, [navigation, key]);
}
