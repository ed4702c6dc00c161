import { View } from "react-native";
import type { BannerData } from "@/providers/GlobalBanner";
import { buildThemedStyles, type ColorName, Icon, type IconName } from "@/tessaline";

type Severity = BannerData["severity"];

const icons: Record<Severity, [icon: IconName, color: ColorName]> = {
	warning: ["help", "surface"],
	error: ["alert", "surface"],
	network: ["offline", "icon"],
	notice: ["starburst", "surface"],
};

export function GlobalBannerIcon({ severity }: { severity: Severity }) {
	const styles = useStyles();
	const [name, color] = icons[severity] ?? icons.notice;
	return (
		<View style={[styles.chip, styles[severity] ?? styles.notice]}>
			<Icon name={name} size="small" color={color} />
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
