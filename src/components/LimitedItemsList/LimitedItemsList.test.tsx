import { act, render, screen } from "@testing-library/react-native";
import { Text } from "@/tessaline";
import { LimitedItemsList } from ".";

test("a long list shows its first rows at once, then all others in order, each rendered once", () => {
	jest.useFakeTimers();
	const items = Array.from({ length: 73 }, (_, at) => `Item ${at}`);
	const drawn: string[] = [];
	render(
		<LimitedItemsList
			items={items}
			keyExtractor={(item) => item}
			renderItem={(item, index) => {
				drawn.push(item);
				return <Text>{`${index}: ${item}`}</Text>;
			}}
		/>,
	);
	expect(drawn).toEqual(items.slice(0, 50));
	for (let step = 0; step < 5; step++) act(() => jest.runOnlyPendingTimers());
	expect(drawn).toEqual(items);
	expect(screen.getAllByText(/^\d+: Item/).map(({ props }) => props.children)).toEqual(
		items.map((item, index) => `${index}: ${item}`),
	);
	jest.useRealTimers();
});
