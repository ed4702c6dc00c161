import { Pressable, View } from "react-native";
import { buildThemedStyles, type ColorName, Glimmer, Icon, Typography } from "@/tessaline";
import type { MenuItem } from "./types";

function coloursOf(isDestructive: boolean, disabled: boolean): [label: ColorName, icon: ColorName] {
	if (isDestructive) return ["critical", "critical"];
	return disabled ? ["disabled", "disabled"] : ["subtle", "interactiveSubtle"];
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
	const [labelColour, iconColour] = coloursOf(isDestructive, disabled);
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
					<View style={styles.words}>
						<Glimmer width="90%" />
					</View>
				</>
			) : (
				<>
					{icon ? <Icon name={icon} color={iconColour} /> : null}
					<View style={styles.words}>
						<Typography
							color={labelColour}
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
	words: { flex: 1 },
	pressed: { opacity: tokens["opacity-pressed"] },
}));
