import { render, screen, within } from "@testing-library/react-native";
import { Text } from "react-native";
import { Flex } from "./Flex";
import type { FlexColumn } from "./types";

it.each<[FlexColumn[], number, number[]]>([
	[["grow", "shrink"], 3, [2, 2]],
	[["grow", "shrink"], 1, [1]],
	[["grow", "grow", "grow"], 4, [3, 3]],
	[[], 4, [4]],
])("arranges %j with %i children in rows of %j", (template, count, cells) => {
	render(
		<Flex template={template}>
			{false}
			{Array.from({ length: count }, (_, position) => (
				<Text key={position}>cell</Text>
			))}
		</Flex>,
	);
	const rows = screen.getAllByTestId("TSL-Flex-Row");
	expect(rows.map((row) => row.children.length)).toEqual(cells);
	expect(rows.flatMap((row) => within(row).getAllByText("cell"))).toHaveLength(count);
});
