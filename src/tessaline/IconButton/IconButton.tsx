import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { buildThemedStyles } from "../theme";
import type { IconButtonProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	square: {
		width: tokens["space-largest"],
		height: tokens["space-largest"],
		alignItems: "center",
		justifyContent: "center",
	},
}));

export function IconButton({
	name,
	color,
	customColor,
	badge,
	...pressableProps
}: IconButtonProps) {
	const styles = useStyles();
	return (
		<PressableRow {...pressableProps} style={styles.square}>
			{badge}
			<Icon name={name} color={color} customColor={customColor} />
		</PressableRow>
	);
}
