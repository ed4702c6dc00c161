import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Icon, type IconName } from "@/tessaline";

/** A form's block beside its icon; without one it begins at the left edge. */
export function IconContainer({ icon, children }: { icon?: IconName; children?: ReactNode }) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			{icon ? (
				<View style={styles.icon}>
					<Icon name={icon} color="greyBlue" />
				</View>
			) : null}
			<View style={styles.content}>{children}</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row" },
	icon: { width: 40, paddingTop: tokens["space-base"], paddingRight: tokens["space-base"] },
	content: { flex: 1, marginBottom: tokens["space-small"] },
}));
