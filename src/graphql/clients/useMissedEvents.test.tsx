import { ApolloProvider } from "@apollo/client/react";
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { AppState, type AppStateStatus } from "react-native";
import { createListeners } from "@/utils/listeners";
import { useMissedEvents } from "./useMissedEvents";

test.each([
	["the socket is soon open again", [700], [700]],
	["the socket opens late", [5000], [2000, 5000]],
	["the socket stays closed", [], [2000]],
])("a user who returns to the app gets the news once if possible: %s", (_, openings, fetches) => {
	jest.useFakeTimers();
	const socket = createListeners();
	const client = { webSocketLink: { onResume: socket.subscribe } } as never;
	const wrapper = ({ children }: PropsWithChildren) => (
		<ApolloProvider client={client}>{children}</ApolloProvider>
	);
	const listen = jest.mocked(AppState.addEventListener);
	listen.mockClear();
	const times: number[] = [];
	let start = 0;
	renderHook(() => useMissedEvents(() => times.push(Date.now() - start)), { wrapper });
	const go = (state: AppStateStatus) => {
		for (const [, listener] of listen.mock.calls) listener(state);
	};
	go("background");
	jest.advanceTimersByTime(60_000);
	start = Date.now();
	go("active");
	for (const time of openings) setTimeout(socket.notify, time);
	jest.advanceTimersByTime(60_000);
	expect(times).toEqual(fetches);
	jest.useRealTimers();
});
