import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import {
	createNavigationContainerRef,
	NavigationContainer,
	type ParamListBase,
	StackActions,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { Text } from "react-native";
import {
	CLIENT_VIEW_ROUTE,
	HOME_ROUTE,
	INVOICE_CREATE_ROUTE,
	INVOICE_STACK_ROUTE,
	JOB_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";
import { outside } from "@/platform/outside";
import { useDeleteRecord } from ".";

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const job = { __typename: "Job", id: "job" } as const;
const visit = { __typename: "Visit", id: "visit" };

const openJob = { name: JOB_VIEW_ROUTE, params: { jobId: job.id } };
const openClient = { name: CLIENT_VIEW_ROUTE, params: { clientId: "client" } };
const fromVisit = [
	{ name: HOME_ROUTE },
	openClient,
	openJob,
	openClient,
	{ name: VISIT_VIEW_ROUTE, params: { visitId: visit.id } },
	openJob,
];
const aboveForm = [
	{ name: HOME_ROUTE },
	{ name: INVOICE_CREATE_ROUTE },
	{ name: INVOICE_STACK_ROUTE, state: { routes: [openJob] } },
];

/** Shows a job with a button that deletes it, above other screens. */
function showJob(send: () => Promise<{ data?: object }>, routes: { name: string }[] = fromVisit) {
	const cache = new InMemoryCache();
	const schedule = { __typename: "Query", visits: [{ __ref: "Visit:visit" }] };
	cache.restore({
		"Job:job": job,
		"Visit:visit": { ...visit, job: { __ref: "Job:job" } },
		ROOT_QUERY: schedule,
	});
	const client = new ApolloClient({ cache, link: ApolloLink.empty() });
	const onError = jest.fn();
	const texts = { title: "Delete Job?", description: "", deleted: "Job deleted" };
	function Job() {
		const remove = useDeleteRecord({ record: job, send, texts, onError });
		return <Text onPress={remove}>Delete Job</Text>;
	}
	render(
		<IntlProvider locale="en">
			<ApolloProvider client={client}>
				<NavigationContainer ref={navigation} initialState={{ index: routes.length - 1, routes }}>
					<Stack.Navigator>
						<Stack.Screen name={HOME_ROUTE}>{() => null}</Stack.Screen>
						<Stack.Screen name={CLIENT_VIEW_ROUTE}>{() => null}</Stack.Screen>
						<Stack.Screen name={VISIT_VIEW_ROUTE}>{() => null}</Stack.Screen>
						<Stack.Screen name={JOB_VIEW_ROUTE} component={Job} />
						<Stack.Screen name={INVOICE_CREATE_ROUTE}>{() => null}</Stack.Screen>
						<Stack.Screen name={INVOICE_STACK_ROUTE}>
							{() => (
								<Stack.Navigator>
									<Stack.Screen name={JOB_VIEW_ROUTE} component={Job} />
								</Stack.Navigator>
							)}
						</Stack.Screen>
					</Stack.Navigator>
				</NavigationContainer>
			</ApolloProvider>
		</IntlProvider>,
	);
	return { cache, onError };
}

const shown = () => navigation.getCurrentRoute()?.name;

it("removes everything that was deleted with the record, from the cache and from the stack below", async () => {
	const deletedJobs = [{ ...job, visits: { __typename: "VisitConnection", nodes: [visit] } }];
	const send = jest.fn(async () => ({ data: { jobDelete: { deletedJobs, userErrors: [] } } }));
	const { cache } = showJob(send);
	fireEvent.press(screen.getByText("Delete Job"));
	fireEvent.press(screen.getByText("Delete Job"));
	await act(async () => outside.send("alert answered", "Delete"));
	await waitFor(() => expect(shown()).toBe(CLIENT_VIEW_ROUTE));
	act(() => navigation.goBack());
	expect(shown()).toBe(HOME_ROUTE);
	expect(Object.keys(cache.extract())).toEqual(["ROOT_QUERY"]);
	// Answers the second press's question, if there is one.
	await act(async () => outside.send("alert answered", "Delete"));
	expect(send).toHaveBeenCalledTimes(1);
});

it.each([
	["is open", () => undefined, []],
	["was closed meanwhile", () => navigation.goBack(), []],
	[
		"is covered by another screen",
		() => navigation.dispatch(StackActions.push(CLIENT_VIEW_ROUTE)),
		[CLIENT_VIEW_ROUTE],
	],
])("the form below a deleted record that %s stays", async (_, goOn, above) => {
	let answer = (_: { data: object }) => {};
	const send = () =>
		new Promise<{ data: object }>((resolve) => {
			answer = resolve;
		});
	showJob(send, aboveForm);
	fireEvent.press(screen.getByText("Delete Job"));
	await act(async () => outside.send("alert answered", "Delete"));
	act(goOn);
	await act(async () => answer({ data: { jobDelete: { deletedJobs: [job], userErrors: [] } } }));
	const open = navigation.getRootState()?.routes.map(({ name }) => name);
	expect(open).toEqual([HOME_ROUTE, INVOICE_CREATE_ROUTE, ...above]);
});

it("treats an answer that doesn't name the record as a failure", async () => {
	const { cache, onError } = showJob(async () => ({
		data: { jobDelete: { deletedJobs: [], userErrors: [] } },
	}));
	fireEvent.press(screen.getByText("Delete Job"));
	await act(async () => outside.send("alert answered", "Delete"));
	await waitFor(() => expect(onError).toHaveBeenCalledWith(expect.any(Error)));
	expect(shown()).toBe(JOB_VIEW_ROUTE);
	expect(Object.keys(cache.extract())).toContain("Job:job");
});
