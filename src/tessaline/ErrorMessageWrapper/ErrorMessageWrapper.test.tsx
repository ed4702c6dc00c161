import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ErrorMessageProvider, useErrorMessageContext } from "../fields";
import * as announcing from "../platform/announceOnPhone";
import { ErrorMessageWrapper } from "./ErrorMessageWrapper";

let getFlags: () => boolean[];
function Form({ messages }: { messages: (string | undefined)[] }) {
	const registry = useErrorMessageContext();
	getFlags = () =>
		Object.values(registry?.elements ?? {}).map(({ hasErrorMessage }) => hasErrorMessage);
	return messages.map((message, position) => (
		<ErrorMessageWrapper key={position} message={message}>
			<Text>field</Text>
		</ErrorMessageWrapper>
	));
}

const form = (...messages: (string | undefined)[]) => (
	<ErrorMessageProvider>
		<Form messages={messages} />
	</ErrorMessageProvider>
);

it("tells the form which of its fields show an error, while they are mounted", () => {
	render(form("", undefined));
	expect(getFlags()).toEqual([false, false]);
	screen.rerender(form("Required", "Too short"));
	expect(getFlags()).toEqual([true, true]);
	screen.rerender(form(""));
	expect(getFlags()).toEqual([false]);
});

it("is announced once, also outside a form", () => {
	const say = jest.spyOn(announcing, "announceOnPhone");
	render(<ErrorMessageWrapper message="Required" />);
	screen.rerender(<ErrorMessageWrapper message="Required" />);
	expect(say.mock.calls.map(([text]) => text)).toEqual(["Required"]);
	expect(screen.getAllByLabelText("Required")).toHaveLength(1);
	expect(screen.queryByText("Required")).toBeNull();
	expect(screen.getByText("Required", { includeHiddenElements: true })).toBeTruthy();
});
