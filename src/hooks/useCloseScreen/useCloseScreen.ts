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
		const at = stack?.routes.findIndex((route) => route.key === key) ?? -1;
		if (!stack || at < 0) return;
		if (at > 0)
			return navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
		// The first screen of a stack above the tabs is closed with it.
		const parent = navigation.getParent();
		const around = parent?.getState();
		const holder = around?.routes.find(({ state }) => state?.key === stack.key);
		if (around && holder)
			parent?.dispatch({ ...StackActions.pop(), source: holder.key, target: around.key });
	}, [navigation, key]);
}
