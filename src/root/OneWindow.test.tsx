import { render, screen } from "@testing-library/react-native";
import { useLayoutEffect } from "react";
import { Text } from "react-native";
import { OneWindow } from "./OneWindow";

/** Shared state like the navigation ref: each window sets it, and clears it when unmounting. */
let shared: string | undefined;
function App({ name }: { name: string }) {
	useLayoutEffect(() => {
		shared = name;
		return () => {
			shared = undefined;
		};
	}, [name]);
	return <Text>{name}</Text>;
}
const open = (name: string) =>
	render(
		<OneWindow>
			<App name={name} />
		</OneWindow>,
	);

test("a window that Android creates anew keeps the state shared with the old one, which unmounts after it", () => {
	const old = open("old");
	expect(shared).toBe("old");
	open("new");
	expect(screen.queryByText("new")).toBeNull();
	old.unmount();
	screen.getByText("new");
	expect(shared).toBe("new");
});
