/** @jest-environment ./service/testEnvironment.js */
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { createGraphQLClient } from "@/graphql/clients";
import { cardReader, type ReaderCommand, type ReaderEvent } from "@/platform/cardReader";
import { standIn } from "../../../../scripts/jest/standIn";
import { useTapToPayPreloader } from "./useTapToPayPreloader";

let mockIsFocused = true;
jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useIsFocused: () => mockIsFocused,
}));

standIn();
const listeners = new Set<(event: ReaderEvent) => void>();
const commands: ReaderCommand[] = [];
const emit = (detail: object) =>
	act(async () => {
		for (const listener of [...listeners]) listener({ detail } as ReaderEvent);
	});

beforeEach(() => {
	mockIsFocused = true;
	commands.length = 0;
	jest.spyOn(cardReader, "listen").mockImplementation((listener) => {
		listeners.add(listener);
		return () => listeners.delete(listener);
	});
	jest
		.spyOn(cardReader, "cardReaderPostMessageWithPayload")
		.mockImplementation((command) => commands.push(JSON.parse(command)));
});
afterEach(() => jest.useRealTimers());

/** Finds the phone's reader, and begins to connect it. */
async function beginConnection() {
	const client = createGraphQLClient();
	const hook = renderHook(
		() => useTapToPayPreloader({ shouldPreload: true, isTipsOnMobileEnabled: true }),
		{
			wrapper: ({ children }) => (
				<IntlProvider locale="en">
					<ApolloProvider client={client}>{children}</ApolloProvider>
				</IntlProvider>
			),
		},
	);
	await waitFor(() => expect(commands.at(-1)?.actionName).toBe("discoverReaders"));
	await emit({ action: "onDiscoverReadersNext", extra: { readers: [{ serialNumber: "R1" }] } });
	jest.useFakeTimers();
	const connection = hook.result.current.ensureConnection(true).then(
		(reader) => ({ reader }),
		({ message, errorCode }) => ({ message, errorCode }),
	);
	expect(commands.at(-1)).toMatchObject({
		actionName: "connectReader",
		serialNumber: "R1",
		isPaymentMethodTapToPay: true,
		tosAcceptancePermitted: true,
	});
	return { ...hook, connection };
}

const reader = { serialNumber: "R1", batteryLevel: 0.8 };
const error = { errorMessage: "Declined", errorCode: 2970 };

it.each([
	["a reader", { action: "onConnectReaderComplete", extra: { reader } }, { reader }, reader],
	[
		"an error",
		{ action: "onConnectReaderError", extra: error },
		{ message: "Declined", errorCode: 2970 },
		undefined,
	],
])("ends a connection with %s", async (_, event, expectedResult, connectedReaderInfo) => {
	const { connection, result } = await beginConnection();
	await emit(event);
	expect(await connection).toEqual(expectedResult);
	expect(result.current.preloadedData).toMatchObject({ isConnectionReady: true });
	expect(result.current.preloadedData.connectedReaderInfo).toEqual(connectedReaderInfo);
});

it("gives up a phone that doesn't connect within three minutes", async () => {
	const { connection, result } = await beginConnection();
	await act(async () => jest.advanceTimersByTime(180_000));
	expect(await connection).toEqual({ message: "Connection timeout", errorCode: undefined });
	expect(commands.at(-1)).toEqual({ actionName: "disconnectReader" });
	expect(result.current.preloadedData.isConnectionReady).toBe(true);
});

it("stops waiting when the user leaves the screen", async () => {
	const { connection, rerender } = await beginConnection();
	mockIsFocused = false;
	rerender({});
	expect(await connection).toEqual({ reader: undefined });
});
