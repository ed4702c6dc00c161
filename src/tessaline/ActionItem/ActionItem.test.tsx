import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { Text } from "../Text";
import { ActionItem } from "./ActionItem";
import { ActionItemGroup } from "./ActionItemGroup";

it("is a button with an icon only if it can be pressed", () => {
	render(
		<ActionItemGroup>
			<ActionItem title="Job forms" onPress={() => undefined} />
			<ActionItem title="Notes" onPress={() => undefined} actionIcon="editpencil" />
			{null}
			<ActionItem title="Client" actionIcon="add" />
		</ActionItemGroup>,
	);
	expect(screen.getAllByRole("button")).toHaveLength(2);
	expect(screen.getByTestId("longArrowRight", { includeHiddenElements: true })).toBeTruthy();
	expect(screen.getByTestId("edit", { includeHiddenElements: true })).toBeTruthy();
	expect(screen.queryByTestId("add", { includeHiddenElements: true })).toBeNull();
	expect(screen.getAllByTestId("Divider")).toHaveLength(2);
});

it("is read as a whole by screen readers, not only its title", () => {
	render(
		<ActionItem title="Instructions" onPress={() => undefined}>
			<Text>The gate sticks</Text>
		</ActionItem>,
	);
	expect(screen.getByRole("button", { name: /The gate sticks/ })).toBeTruthy();
});

it("aligns the line above a row with its text, also inside another component", () => {
	const Client = () => <ActionItem icon="person" title="Dana Whitlock" />;
	render(
		<ActionItemGroup>
			<Client />
			<Client />
			<ActionItem title="Notes" />
		</ActionItemGroup>,
	);
	const starts = screen
		.getAllByTestId("Divider")
		.map((line) => StyleSheet.flatten(line.parent?.parent?.parent?.props.style));
	expect(starts).toMatchObject([{ paddingLeft: 54 }, { paddingHorizontal: 18 }]);
});
