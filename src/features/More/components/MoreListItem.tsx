import { Pressable, View } from "react-native";
import { buildThemedStyles, type ColorName, Glimmer, Icon, Typography } from "@/tessaline";
import type { MenuItem } from "./types";

interface Colours {
	label: ColorName;
	icon: ColorName;
}

function getColours({ isDestructive, disabled }: MenuItem): Colours {
	if (isDestructive) return { label: "critical", icon: "critical" };
	if (disabled) return { label: "disabled", icon: "disabled" };
	return { label: "subtle", icon: "interactiveSubtle" };
}

export function MoreListItem({
	label,
	icon,
	onPress,
	isDestructive = false,
	loading = false,
	disabled = false,
}: MenuItem) {
	const styles = useStyles();
	const colours = getColours({ isDestructive, disabled });
	return (
		<Pressable
			testID={`MenuItem-${icon}`}
			accessibilityLabel={label}
			accessibilityRole="button"
			disabled={loading || disabled}
			onPress={onPress}
			style={({ pressed }) => [styles.row, pressed && styles.pressed]}
		>
			{loading ? (
				<>
					<Glimmer shape="circle" size="large" />
					<View style={styles.label}>
						<Glimmer width="90%" />
					</View>
				</>
			) : (
				<>
					{icon ? <Icon name={icon} color={colours.icon} /> : null}
					<View style={styles.label}>
						<Typography
							color={colours.label}
							fontWeight="semiBold"
							lineHeight="base"
							selectable={false}
						>
							{label}
						</Typography>
					</View>
				</>
			)}
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 44,
		gap: tokens["space-base"],
		paddingHorizontal: tokens["space-smallest"],
	},
	label: { flex: 1 },
	pressed: { opacity: tokens["opacity-pressed"] },
}));
