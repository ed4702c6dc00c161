import { View } from "react-native";
import type { BannerData } from "@/providers/GlobalBanner";
import { buildThemedStyles, type ColorName, Icon, type IconName } from "@/tessaline";

type Severity = BannerData["severity"];

const icons: Record<Severity, { name: IconName; color: ColorName }> = {
	warning: { name: "help", color: "surface" },
	error: { name: "alert", color: "surface" },
	network: { name: "offline", color: "icon" },
	notice: { name: "starburst", color: "surface" },
};

export function GlobalBannerIcon({ severity }: { severity: Severity }) {
	const styles = useStyles();
	const icon = icons[severity];
	return (
		<View style={[styles.chip, styles[severity]]}>
			<Icon name={icon.name} size="small" color={icon.color} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	chip: { padding: tokens["space-smaller"], borderRadius: tokens["radius-circle"] },
	warning: { backgroundColor: tokens["color-warning"] },
	error: { backgroundColor: tokens["color-critical"] },
	network: { backgroundColor: tokens["color-surface"] },
	notice: { backgroundColor: tokens["color-informative"] },
}));
