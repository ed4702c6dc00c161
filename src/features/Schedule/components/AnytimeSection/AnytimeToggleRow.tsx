import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ScheduleShadow } from "@/components/ScheduleShadow";
import { buildThemedStyles, Icon, PressableRow } from "@/tessaline";
import { SCHEDULE_GRID_FLEX_BASIS } from "../../utils/constants";
import { messages } from "./messages";

interface Props {
	expanded: boolean;
	onToggle: () => void;
	/** The sections, above their columns. */
	children: ReactNode;
	showToggle?: boolean;
	showTopBorder?: boolean;
}

/** Several anytime lists side by side, opened together. */
export function AnytimeToggleRow({
	expanded,
	onToggle,
	children,
	showToggle = false,
	showTopBorder = false,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={[styles.bar, showTopBorder && styles.topBorder]}>
			<View style={styles.cell}>
				{showToggle ? (
					<PressableRow
						testID="moreButton"
						accessibilityLabel={formatMessage(expanded ? messages.rowCollapse : messages.rowExpand)}
						accessibilityState={{ expanded }}
						style={styles.toggle}
						onPress={onToggle}
					>
						<View testID={expanded ? "lessButtonTextContent" : "moreButtonTextContent"}>
							<Icon name={expanded ? "arrowUp" : "arrowDown"} color="heading" />
						</View>
					</PressableRow>
				) : null}
			</View>
			{children}
			<ScheduleShadow />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	topBorder: {
		borderTopWidth: tokens["border-base"],
		borderTopColor: tokens["color-border"],
	},
	cell: {
		width: SCHEDULE_GRID_FLEX_BASIS,
		minHeight: 22,
		justifyContent: "flex-end",
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
		backgroundColor: tokens["color-surface"],
		zIndex: tokens["elevation-base"],
	},
	toggle: { minHeight: 44, alignItems: "center", justifyContent: "center" },
}));
