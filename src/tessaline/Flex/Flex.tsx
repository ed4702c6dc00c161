import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Content, getSpace } from "../Content";
import { useTessalineTheme } from "../theme";
import type { FlexGap, FlexProps } from "./types";

export const spacing: FlexGap[] = ["none", "smallest", "smaller", "small", "base", "large"];

export const columnStyles = StyleSheet.create({
	grow: { flexGrow: 1, flexShrink: 0, flexBasis: 0, minWidth: 0 },
	shrink: { flexGrow: 0, flexShrink: 1 },
});

/** Divides the cells into rows. If there are several, the last one is padded, so that its columns align. */
function toRows(cells: ReactNode[], columns: number): ReactNode[][] {
	if (columns === 0 || cells.length <= columns) return [cells];
	const rows: ReactNode[][] = [];
	for (let firstIndex = 0; firstIndex < cells.length; firstIndex += columns) {
		const row = cells.slice(firstIndex, firstIndex + columns);
		while (row.length < columns) row.push(null);
		rows.push(row);
	}
	return rows;
}

const createGrid = (rowTestID: string) =>
	function Grid({ template = [], align = "center", gap = "base", children }: FlexProps) {
		const { tokens } = useTessalineTheme();
		const columnGap = spacing.includes(gap) ? getSpace(tokens, gap) : 0;
		return (
			<Content spacing="none" childSpacing={gap}>
				{toRows(Children.toArray(children), template.length).map((row, rowIndex) => (
					<View
						key={rowIndex}
						testID={rowTestID}
						style={{ flexDirection: "row", alignItems: align }}
					>
						{row.map((cell, columnIndex) => (
							<View
								key={columnIndex}
								style={[
									columnStyles[template[columnIndex] ?? "grow"] ?? columnStyles.grow,
									columnIndex > 0 && { paddingStart: columnGap },
								]}
							>
								{cell}
							</View>
						))}
					</View>
				))}
			</Content>
		);
	};

/** Rows whose columns have an equal share of the width, or only as much as they need. */
export const Flex = createGrid("TSL-Flex-Row");
export const Grid = createGrid("TSL-Grid-Row");
