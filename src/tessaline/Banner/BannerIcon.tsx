import { View } from "react-native";
import { Icon, type IconName } from "../Icon";
import { buildThemedStyles } from "../theme";
import type { BannerType } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	circle: { padding: tokens["space-smaller"], borderRadius: tokens["radius-circle"] },
	notice: { backgroundColor: tokens["color-informative"] },
	warning: { backgroundColor: tokens["color-warning"] },
	error: { backgroundColor: tokens["color-destructive"] },
	success: { backgroundColor: tokens["color-success"] },
}));

export function BannerIcon({ icon, type }: { icon: IconName; type: BannerType }) {
	const styles = useStyles();
	return (
		<View testID="TSL-Banner-Icon" style={[styles.circle, styles[type]]}>
			<Icon name={icon} size="small" color="white" />
		</View>
	);
}
