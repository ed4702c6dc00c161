import type { PropsWithChildren, ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Heading } from "@/tessaline";

/** Industries of one group, below its name. */
export function IndustryGroup({
	children,
	icon,
	heading,
}: PropsWithChildren<{ icon: ReactNode; heading: string }>) {
	const styles = useStyles();
	return (
		<View style={styles.group}>
			<View style={styles.icon}>{icon}</View>
			<View style={styles.options}>
				<Heading level="subHeading">{heading}</Heading>
				{children}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	group: {
		flexDirection: "row",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
	icon: { width: 24, paddingTop: tokens["space-minuscule"] },
	options: { flex: 1 },
}));
