import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { IntlProvider } from "react-intl";
import { alerts } from "@/platform/alerts";
import { Button, InputText } from "@/tessaline";
import { Form, FormDependencies } from ".";

const Stack = createNativeStackNavigator();
const alert = jest.spyOn(alerts, "alert");
let answer: (() => Promise<string>) | undefined;
const saved = jest.fn();

function Screen() {
	const [title, setTitle] = useState<string>();
	const question = {
		name: "jobDetails",
		isLoaded: title !== undefined,
		error: new Error("503"),
		refetch: async () => setTitle(await answer?.()),
	} as const;
	return (
		<FormDependencies value={[question]}>
			<Form<{ title: string }>
				initialValues={{ title: title ?? "" }}
				onSubmit={async (values) => saved(values.title, title)}
				onSubmitSuccess={() => undefined}
				errorTitle="Could not save"
				renderStickySection={(submit) => <Button label="Save" onPress={submit} />}
			>
				<InputText name="title" placeholder="Title" />
			</Form>
		</FormDependencies>
	);
}

beforeEach(() => {
	saved.mockClear();
	alert.mockReset();
	render(
		<IntlProvider locale="en">
			<NavigationContainer>
				<Stack.Navigator>
					<Stack.Screen name="Edit" component={Screen} />
				</Stack.Navigator>
			</NavigationContainer>
		</IntlProvider>,
	);
});
const save = () => act(async () => fireEvent.press(screen.getByText("Save")));

test("missing data is named, and loaded into the form before it is saved", async () => {
	screen.getByText(/Not loaded yet: the job's title/);
	answer = async () => "Mowing";
	await save();
	await waitFor(() => expect(saved).toHaveBeenCalledWith("Mowing", "Mowing"));
	expect(screen.queryByText(/Not loaded yet/)).toBeNull();
});

test("if the data still can't be loaded, the user decides whether to go on without it", async () => {
	answer = () => Promise.reject(new Error("503"));
	const choose = (label: string) =>
		act(async () => alert.mock.lastCall?.[2]?.find(({ text }) => text === label)?.onPress?.());
	await save();
	await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
	await choose("Go Back");
	await save();
	await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
	expect(saved).not.toHaveBeenCalled();
	await choose("Go On");
	await waitFor(() => expect(saved).toHaveBeenCalledWith("", undefined));
});
