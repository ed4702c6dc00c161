import { View } from "react-native";
import { buildThemedStyles, Icon, type IconName, Text } from "@/tessaline";

interface PermissionRowProps {
	permissionDisplayText: string;
	availabilityIcon: IconName;
}

export function PermissionRow({ permissionDisplayText, availabilityIcon }: PermissionRowProps) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<Icon
				name={availabilityIcon}
				size="small"
				color={availabilityIcon === "cross" ? "subtle" : "green"}
			/>
			<View style={styles.text}>
				<Text level="textSupporting">{permissionDisplayText}</Text>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	text: { flex: 1 },
}));
