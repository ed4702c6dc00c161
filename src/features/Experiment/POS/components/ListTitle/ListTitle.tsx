import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { buildThemedStyles, Heading } from "@/tessaline";
import { HeaderDate, POSAppBar } from "../POSAppBar";

/** The header of a tab's list: today's date, what the list holds, and a button for another one. */
export function ListTitle({ title, children }: PropsWithChildren<{ title: string }>) {
	const styles = useStyles();
	return (
		<>
			<POSAppBar>
				<POSAppBar.Heading>
					<HeaderDate />
				</POSAppBar.Heading>
				<POSAppBar.Actions />
			</POSAppBar>
			<View style={styles.bar}>
				<View style={styles.title}>
					<Heading level="title">{title}</Heading>
				</View>
				{children}
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		// With large texts on a narrow phone the button goes below the title.
		flexWrap: "wrap",
		alignItems: "center",
		justifyContent: "space-between",
		columnGap: tokens["space-base"],
		rowGap: tokens["space-small"],
		minHeight: 44,
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	title: { maxWidth: "100%" },
}));
