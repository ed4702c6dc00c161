import { type ReactNode, useRef } from "react";
import { Animated, StyleSheet, View } from "react-native";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import type { ColumnRange } from "./useNearColumns";

interface NearColumnsProps {
	users: readonly ScheduleMember[];
	columnRange: ColumnRange;
	/** The width of a column. */
	width: number;
	/** Renders the column of a member. */
	children: (user: ScheduleMember, memberIndex: number) => ReactNode;
}

/** Columns too far away to be seen are replaced by empty space. */
export function NearColumns({ users, columnRange, width, children }: NearColumnsProps) {
	const { start, end } = columnRange;
	return (
		<>
			<View style={{ width: start * width }} />
			{users.slice(start, end).map((user, index) => children(user, start + index))}
			<View style={{ width: (users.length - end) * width }} />
		</>
	);
}

interface HeaderColumnsProps extends NearColumnsProps {
	xOffSet: Animated.Value;
	/** The height of the highest column, even while that isn't rendered. */
	height?: number;
}

/** Headers that scroll sideways with the columns below them. */
export function HeaderColumns({ xOffSet, height, ...columns }: HeaderColumnsProps) {
	const translateX = useRef(Animated.multiply(xOffSet, -1)).current;
	return (
		<View style={styles.clip}>
			<Animated.View style={[styles.row, { minHeight: height, transform: [{ translateX }] }]}>
				<NearColumns {...columns} />
			</Animated.View>
		</View>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: "row" },
	clip: { flex: 1, overflow: "hidden" },
});
