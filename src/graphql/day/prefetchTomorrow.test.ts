import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { of } from "rxjs";
import { createDayLink } from "./dayQueries";
import { accountDayRange } from "./nearDays";
import { prefetchTomorrow } from "./prefetchTomorrow";

test("in the afternoon, a return to Home also fetches the details of tomorrow's visits, but only if the plan has changed", async () => {
	jest.useFakeTimers({ now: new Date("2027-01-12T16:00:00") });
	let plan = "Harriet";
	let asked: string[] = [];
	const service = new ApolloLink(({ operationName = "", variables }) => {
		if (variables.startAt === accountDayRange(1).startAt) asked.push(operationName);
		return of({ data: { plan, details: plan } });
	});
	const client = new ApolloClient({
		link: createDayLink(() => undefined).concat(service),
		cache: new InMemoryCache(),
	});
	const end = prefetchTomorrow(client);
	const details = gql`query SchedulePrefetch($startAt: String) { details(from: $startAt) }`;
	const home = gql`query HomeSchedule($startAt: String) { plan(from: $startAt) }`;
	const open = async (query: typeof home) => {
		asked = [];
		await client.query({ query, variables: accountDayRange(0), fetchPolicy: "network-only" });
		await jest.advanceTimersByTimeAsync(900_000);
		return asked.sort();
	};
	await open(details);
	await open(home);
	expect(await open(home)).toEqual(["HomeSchedule"]);
	plan = "Harriet, Walter";
	expect(await open(home)).toEqual(["HomeSchedule", "SchedulePrefetch"]);
	end();
});
