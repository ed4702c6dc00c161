import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Icon, type IconName } from "@/tessaline";

interface IconContainerProps {
	icon?: IconName;
	/** Reserves the icon's space, so that the block is aligned with the one above. */
	isIconHidden?: boolean;
	children?: ReactNode;
}

/** A block of a form, beside its icon. Without an icon, it starts at the left edge. */
export function IconContainer({ icon, isIconHidden = false, children }: IconContainerProps) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			{icon ? (
				<View style={styles.icon}>
					{isIconHidden ? null : <Icon name={icon} color="greyBlue" />}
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
