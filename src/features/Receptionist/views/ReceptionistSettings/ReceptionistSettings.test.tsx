/** @jest-environment ./service/testEnvironment.js */
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { startStandIn } from "../../../../../scripts/jest/standIn";

let service: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
	service = await startStandIn();
	await service.signIn();
});
afterAll(() => service.stop());

test("switches tell the truth when answers come in another order, and when one is refused", async () => {
	const { createGraphQLClient } = require("@/graphql/clients/createGraphQLClient");
	const { useReceptionistSettings } =
		require("./useReceptionistSettings") as typeof import("./useReceptionistSettings");
	const client = createGraphQLClient();
	const { result } = renderHook(useReceptionistSettings, {
		wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
	});
	await waitFor(() => expect(result.current.settings).toMatchObject({ voiceEnabled: true }));
	const operation = "AiReceptionistSettingsEdit";
	// The first answer knows nothing of the second change, and comes after it.
	const stale = { smsEnabled: false, voiceEnabled: true, websiteChatEnabled: false };
	await service.control("fail", { operation, kind: "delay", ms: 300, times: 1 });
	let first: Promise<unknown> | undefined;
	await act(async () => {
		first = result.current.change("smsEnabled", false);
		await result.current.change("voiceEnabled", false);
	});
	expect(result.current.settings).toMatchObject({ smsEnabled: true, voiceEnabled: false });
	await act(async () => void (await first));
	expect(result.current.settings).toMatchObject({ smsEnabled: false, voiceEnabled: false });

	const settings = { __typename: "AiReceptionistSettings", ...stale, websiteChatEnabled: true };
	const body = { data: { aiReceptionistSettingsEdit: { settings, userErrors: [] } } };
	await service.control("fail", { operation, kind: "answer", body, times: 1 });
	await act(() => result.current.change("websiteChatEnabled", true));
	expect(result.current.settings).toMatchObject({ voiceEnabled: false, websiteChatEnabled: true });

	const userErrors = [{ path: "smsEnabled", message: "Not in your plan" }];
	await service.control("fail", { operation, kind: "userErrors", userErrors, times: 1 });
	await act(() => result.current.change("smsEnabled", true));
	expect(result.current).toMatchObject({ hasFailed: true, settings: { smsEnabled: false } });
});
