import { View } from "react-native";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { buildThemedStyles } from "@/tessaline";
import { ScheduleColumnHeaderContent } from "../ListView/ScheduleColumnHeader";

interface SelectedAssigneesColumnProps {
	selectedAssignee: ScheduleMember;
	loading: boolean;
	assigneesCountList: readonly { id: string; completedCount: number; totalCount: number }[];
}

/** A member above the map, and how much of the day's work is done. */
export function SelectedAssigneesColumn({
	selectedAssignee: { id, name },
	loading,
	assigneesCountList,
}: SelectedAssigneesColumnProps) {
	const styles = useStyles();
	const counts = assigneesCountList.find((entry) => entry.id === id);
	return (
		<View style={styles.column}>
			<ScheduleColumnHeaderContent
				name={name.full}
				completedCount={counts?.completedCount ?? 0}
				totalCount={counts?.totalCount ?? 0}
				loading={loading}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	column: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		borderTopWidth: tokens["border-base"],
		borderBottomWidth: tokens["border-base"],
		borderRightWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		backgroundColor: tokens["color-surface"],
		elevation: tokens["elevation-base"],
	},
}));
