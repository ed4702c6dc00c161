import { render, screen } from "@testing-library/react-native";
import { ActionItem } from "./ActionItem";
import { ActionItemGroup } from "./ActionItemGroup";

it("is a button with an icon only when it can be pressed", () => {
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
