import { CommonActions, StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { recordId } from "@/navigation/routes";

export type RecordReference = { __typename: string; id: string };

/**
 * Closes the calling screen, and all others of deleted records in its stack: the job may have been opened from its visit,
 * and twice. Then calls `onLeave` if the user was still on the calling screen.
 */
export function useCloseDeletedScreens(onLeave: (() => void) | undefined) {
	const navigation = useNavigation();
	const { key: callingScreen } = useRoute();

	return (deletedRecords: readonly RecordReference[]): void => {
		// A user who has opened another screen meanwhile stays there.
		const wasFocused = navigation.isFocused();
		const stack = navigation.getState();
		const remainingRoutes = (stack?.routes ?? []).filter(({ key, name, params }) => {
			const id = recordId(name, params);
			return key !== callingScreen && !deletedRecords.some((record) => record.id === id);
		});
		// The client's screen may now lie directly above itself, and Back would seem to do nothing.
		const routes = remainingRoutes.filter(({ name, params }, index) => {
			const id = recordId(name, params);
			const routeAbove = remainingRoutes[index + 1];
			const isRepeated = routeAbove?.name === name && recordId(name, routeAbove.params) === id;
			return !id || !isRepeated;
		});
		if (!stack || !routes.length) {
			// An invoice that was opened above a form is alone in its stack. With a target, only that stack is closed, and
			// not the form if the user has returned to it meanwhile.
			const parent = navigation.getParent();
			parent?.dispatch({ ...StackActions.pop(), target: parent.getState()?.key });
			return;
		}
		const resetStack = CommonActions.reset({ ...stack, routes, index: routes.length - 1 });
		navigation.dispatch({ ...resetStack, target: stack.key });
		if (wasFocused) onLeave?.();
	};
}
