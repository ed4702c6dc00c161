import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { NEVER, of } from "rxjs";
import { createDayLink } from "./dayQueries";

test("each day, the phone's copies step in if no question has an answer after five seconds", async () => {
	jest.useFakeTimers({ now: new Date("2027-01-12T22:00:00") });
	let isAnswered = false;
	const line = new ApolloLink(() => (isAnswered ? of({ data: { hours: 1 } }) : NEVER));
	const restoreDay = jest.fn();
	const client = new ApolloClient({
		link: createDayLink(restoreDay).concat(line),
		cache: new InMemoryCache(),
	});
	const ask = async (count: number) => {
		const query = gql`query TimeSheetEntries { hours }`;
		client.query({ query, variables: { count }, fetchPolicy: "no-cache" });
		await jest.advanceTimersByTimeAsync(4900);
		const early = restoreDay.mock.calls.length;
		await jest.advanceTimersByTimeAsync(200);
		return [early, restoreDay.mock.calls.length];
	};
	expect(await ask(1)).toEqual([0, 1]);
	isAnswered = true;
	expect(await ask(2)).toEqual([1, 1]);
	// The connection dies before midnight, and the phone hasn't noticed.
	isAnswered = false;
	expect(await ask(3)).toEqual([1, 1]);
	jest.setSystemTime(new Date("2027-01-13T00:05:00"));
	expect(await ask(4)).toEqual([1, 2]);
});
