import {
	Children,
	isValidElement,
	type PropsWithChildren,
	type ReactElement,
	type ReactNode,
} from "react";
import { View } from "react-native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { buildThemedStyles } from "@/tessaline";

function Heading({ children }: PropsWithChildren) {
	const styles = useStyles();
	return (
		<View testID="pos-appbar-heading" style={styles.heading}>
			{children}
		</View>
	);
}

function Actions({ children }: PropsWithChildren) {
	const styles = useStyles();
	return (
		<View testID="pos-appbar-actions" style={styles.actions}>
			{children}
		</View>
	);
}

const findChildOfType = (children: ReactNode, type: unknown) =>
	Children.toArray(children).find(
		(child): child is ReactElement => isValidElement(child) && child.type === type,
	);

/** The header of the tabs' first screens, from a `POSAppBar.Heading` and `POSAppBar.Actions`. */
export function POSAppBar({ children }: PropsWithChildren) {
	return (
		<NavigationHeader
			leading={findChildOfType(children, Heading)}
			action={findChildOfType(children, Actions)}
			withStickyOverviewHeader
			withoutBackButton
		/>
	);
}
POSAppBar.Heading = Heading;
POSAppBar.Actions = Actions;

const useStyles = buildThemedStyles((tokens) => ({
	// With the header's own padding, aligned with the content below.
	heading: { paddingHorizontal: tokens["space-base"] - tokens["space-smaller"] },
	actions: { flexDirection: "row" },
}));
